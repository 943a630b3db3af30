import { type ComponentType, createElement, useEffect, useState } from 'react';

const PAUSE = 1_000;

/** In a browser, code comes over the network, which may be away for a while. */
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

type Code<Props> = { view?: ComponentType<Props>; load: () => Promise<ComponentType<Props>> };

function LazyView<Props extends object>({ code, props }: { code: Code<Props>; props: Props }) {
  const [View, show] = useState(() => code.view);
  useEffect(() => {
    const fail = (error: unknown) =>
      show(() => {
        throw error;
      });
    if (!View) code.load().then((view) => show(() => view), fail);
  }, []);
  return View ? createElement(View, props) : null;
}

/**
 * A view whose code is loaded when it is first drawn, or earlier with `load`. React's own `lazy` leaves the
 * place empty for 300 ms, however short the wait.
 */
export function lazyView<Props extends object = object>(fetchView: () => Promise<ComponentType<Props>>) {
  const code: Code<Props> = {
    load: async () => {
      code.view ??= await untilOnline(fetchView);
      return code.view;
    },
  };
  return Object.assign((props: Props) => createElement(LazyView<Props>, { code, props }), {
    load: code.load,
  });
}
