import { Dimensions } from 'react-native';

const { width, height } = Dimensions.get('window');

/** Taken once: a turned phone or a resized window is not laid out anew. */
export const windowSize = { width, height } as const;

/** Where everything has to stand a little closer. */
export const isSmallPhone = width < 350;
