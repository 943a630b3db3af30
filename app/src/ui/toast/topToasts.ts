export type TopToast = {
  text: string;
  icon?: 'warning' | 'alert' | 'check';
  iconColor?: string;
  backgroundColor?: string;
  durationMs?: number;
  onClose?: () => void;
};

type Shown = TopToast & { id: number };

const defaultDuration = 2000;
/** Who draws toasts, and how each is told of a change. The one that came last lies on top. */
const layers = new Map<object, () => void>();
let shown: Shown | null = null;
let timer: ReturnType<typeof setTimeout> | undefined;
let lastId = 0;

const watchers = new Set<() => void>();

function redraw() {
  for (const listener of [...layers.values(), ...watchers]) listener();
}

function set(next: Shown | null) {
  clearTimeout(timer);
  const previous = shown;
  shown = next;
  redraw();
  previous?.onClose?.();
}

/** One toast at a time: a new one closes the one before it. */
export const topToasts = {
  show(toast: TopToast) {
    lastId += 1;
    const next = { ...toast, id: lastId };
    set(next);
    // The previous toast's `onClose` may have shown another one, which has its own timer.
    if (shown === next) timer = setTimeout(() => set(null), toast.durationMs ?? defaultDuration);
  },
  current: () => shown,
};

function subscribe(listener: () => void) {
  watchers.add(listener);
  return () => void watchers.delete(listener);
}

/** Whether a dialog lies over the screens. Each has a layer of its own. */
export const dialogs = { isOn: () => layers.size > 1, subscribe };

/** Whether anything lies over the screens: a dialog or a toast. */
export const overlays = { isOn: () => !!shown || dialogs.isOn(), subscribe };

/** A dialog is a window of its own, over the one below: the toast shows in the topmost. */
export function toastLayer() {
  const layer = {};
  return {
    current: () => ([...layers.keys()].at(-1) === layer ? shown : null),
    subscribe(listener: () => void) {
      layers.set(layer, listener);
      redraw();
      return () => {
        layers.delete(layer);
        redraw();
      };
    },
  };
}
