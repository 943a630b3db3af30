import { createReducer } from '@reduxjs/toolkit';
import { hideTooltip, showTooltip } from '@/core/actions/headerTooltipActions';
import { ModalPriority } from '../modalTypes';
import { stored } from '../stored';

type ColouredText = { text?: string; color?: string };

/** A drawn view that can tell where it stands in the window. */
export type Anchor = {
  measureInWindow: (report: (x: number, y: number, width: number, height: number) => void) => void;
};

export type TooltipPayload = {
  /** The feature that asked. */
  module: string;
  /** Only a more urgent tooltip replaces the one that is up. */
  priority?: ModalPriority;
  /** The header icon that the tooltip points to. */
  iconRef: Anchor | null;
  visible: boolean;
  tooltip: {
    title?: ColouredText | '';
    subText?: ColouredText | '';
    leftImage?: string;
    closeIconUrl?: string;
    bgColor?: string;
    /** In ms. */
    closeDuration?: number;
  };
  onHideCallback?: () => void;
};

export type HeaderTooltipState = { tooltipPayload: TooltipPayload };

const hidden: TooltipPayload = {
  module: '',
  iconRef: null,
  visible: false,
  tooltip: { title: '', subText: '', leftImage: '' },
};

export const initialHeaderTooltipState: HeaderTooltipState = {
  tooltipPayload: { ...hidden, priority: ModalPriority.LOW },
};

const isMoreUrgent = (asked: TooltipPayload, shown: TooltipPayload) =>
  (asked.priority ?? ModalPriority.LOW) < (shown.priority ?? ModalPriority.LOW);

export const headerTooltipReducer = createReducer(initialHeaderTooltipState, (builder) => {
  builder
    .addCase(showTooltip, (state, { payload }) => {
      const shown = stored(state).tooltipPayload;
      if (!shown.visible || isMoreUrgent(payload, shown)) state.tooltipPayload = payload;
    })
    .addCase(hideTooltip, () => ({ tooltipPayload: hidden }));
});
