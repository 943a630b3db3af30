import { Children, type ReactNode } from 'react';
import { FaultBoundary } from '@/ui/common/FaultBoundary';

/** A child that can't be drawn is left out, instead of taking the whole client with it. */
export const EachApart = ({ children }: { children: ReactNode }) =>
  Children.map(children, (child) => <FaultBoundary>{child}</FaultBoundary>);
