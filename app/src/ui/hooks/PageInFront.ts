import { createContext } from 'react';

/** False on the pages that lie beside the one that shows. */
export const PageInFront = createContext(true);
