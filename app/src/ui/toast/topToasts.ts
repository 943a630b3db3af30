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
const listeners = new Set<() => void>();
let shown: Shown | null = null;
let timer: ReturnType<typeof setTimeout> | undefined;
let lastId = 0;

function set(next: Shown | null) {
  clearTimeout(timer);
  const previous = shown;
  shown = next;
  for (const listener of [...listeners]) listener();
  previous?.onClose?.();
}

/** One toast at a time: a new one closes the one before it. */
export const topToasts = {
  show(toast: TopToast) {
    lastId += 1;
    const next = { ...toast, id: lastId };
    set(next);
    // Closing the toast before it may itself have shown another.
    if (shown === next) timer = setTimeout(() => set(null), toast.durationMs ?? defaultDuration);
  },
  current: () => shown,
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
};
