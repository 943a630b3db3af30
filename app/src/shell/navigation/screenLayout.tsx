import type { ReactNode } from 'react';
import { AboveSystemBar } from '@/ui/common/AboveSystemBar';
import { FaultBoundary } from '@/ui/common/FaultBoundary';
import { ScreenError } from '@/ui/common/ScreenError';

type Props = { children: ReactNode };

const ScreenBoundary = ({ children }: Props) => (
  <FaultBoundary
    instead={(tryAgain) => <ScreenError errorMessage="Something went wrong" onPress={tryAgain} />}
  >
    {children}
  </FaultBoundary>
);

/** When a screen can't draw what it was given, the rest of the client stays. */
export const edgeToEdge = ({ children }: Props) => <ScreenBoundary>{children}</ScreenBoundary>;

export const screenLayout = ({ children }: Props) => (
  <AboveSystemBar>
    <ScreenBoundary>{children}</ScreenBoundary>
  </AboveSystemBar>
);

/** Over a footer that keeps itself clear of the phone's bar. */
export const layoutOverFooter = ({ children }: Props) => (
  <AboveSystemBar isFooterBelow>
    <ScreenBoundary>{children}</ScreenBoundary>
  </AboveSystemBar>
);
