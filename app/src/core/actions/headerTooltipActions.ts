/*
 * Shows the header tooltip with the content it is given, and hides it.
 */
import { createAction } from '@reduxjs/toolkit';
import type { TooltipPayload } from '@/core/store/slices/headerTooltip';
import { ActionTypes } from './ActionTypes';

export const showTooltip = createAction<TooltipPayload>(ActionTypes.SHOW_TOOLTIP);

export const hideTooltip = createAction(ActionTypes.HIDE_TOOLTIP);
