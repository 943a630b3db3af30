import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useLayoutEffect, useRef } from 'react';

type Props = Pick<BottomTabBarProps, 'state' | 'descriptors'> & {
  owner: { setOptions: (options: { title?: string }) => void };
};

/** The header over the tabs belongs to the stack around them, and shows the title of the open tab. */
export function TabTitle({ state, descriptors, owner }: Props) {
  const key = state.routes[state.index]?.key ?? '';
  const title = descriptors[key]?.options.title;
  const shown = useRef<string | undefined>('');
  useLayoutEffect(() => {
    // Setting options draws the whole stack anew.
    if (title === shown.current) return;
    shown.current = title;
    owner.setOptions({ title });
  }, [owner, title]);
  return null;
}
