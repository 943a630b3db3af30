import type { ComponentType } from 'react';
import { lazyView } from '@/core/helpers/lazyView';

type Later = typeof import('./later');
type PropsOf<View> = View extends ComponentType<infer Props> ? Props & object : never;

/** A view from `later.ts`. The first of them that is drawn loads the code of them all. */
export const laterView = <Name extends keyof Later>(name: Name) =>
  lazyView(async () => (await import('./later'))[name] as unknown as ComponentType<PropsOf<Later[Name]>>);
