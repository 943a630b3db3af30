/*
 * Feeds one chain of show and hide actions through the reducer and checks which module holds the
 * tooltip.
 */
import { hideTooltip, showTooltip } from '@/core/actions/headerTooltipActions';
import { ModalPriority } from '../modalTypes';
import { type HeaderTooltipState, headerTooltipReducer, initialHeaderTooltipState } from './headerTooltip';

const { HIGH, MEDIUM, LOW } = ModalPriority;

const ask = (state: HeaderTooltipState, module: string, priority: ModalPriority) =>
  headerTooltipReducer(state, showTooltip({ module, priority, iconRef: null, visible: true, tooltip: {} }));

test('a shown tooltip gives way only to a more urgent one', () => {
  let state = ask(initialHeaderTooltipState, 'first', LOW);
  state = ask(state, 'second', MEDIUM);
  // Equal urgency is not enough: MEDIUM against MEDIUM leaves the second in place.
  state = ask(state, 'third', MEDIUM);
  expect(state.tooltipPayload.module).toBe('second');
  expect(ask(state, 'fourth', HIGH).tooltipPayload.module).toBe('fourth');
  // Once hidden, even LOW gets through, whatever was shown before.
  state = headerTooltipReducer(state, hideTooltip());
  expect(ask(state, 'fifth', LOW).tooltipPayload.module).toBe('fifth');
});
