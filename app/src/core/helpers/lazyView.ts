import { type ComponentType, type LazyExoticComponent, lazy } from 'react';

const PAUSE = 1_000;

/** In a browser, code comes over the network. React keeps a failure for good, so it must not see this one. */
async function untilOnline<Code>(load: () => Promise<Code>): Promise<Code> {
  for (;;) {
    try {
      return await load();
    } catch (error) {
      if (!(error instanceof Error) || error.name !== 'AsyncRequireError') throw error;
      await new Promise((resolve) => setTimeout(resolve, PAUSE));
    }
  }
}

/** A view whose code is loaded when it is first drawn; the types of many views' properties meet where it is. */
export const lazyView = <Props extends object = object>(
  load: () => Promise<ComponentType<never>>,
): LazyExoticComponent<ComponentType<Props>> =>
  lazy(async () => ({ default: (await untilOnline(load)) as ComponentType<Props> }));
