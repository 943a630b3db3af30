import type { TooltipPayload } from '@/core/store/slices/headerTooltip';
import { ActionTypes } from './ActionTypes';

export const showTooltip = (payload: TooltipPayload) => ({ type: ActionTypes.SHOW_TOOLTIP, payload });

export const hideTooltip = () => ({ type: ActionTypes.HIDE_TOOLTIP });
