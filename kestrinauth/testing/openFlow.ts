import type { AuthStackScreenProps } from '../AuthStackScreenProps';
import type { FlowContext, RouteParams } from '../flow/Flow';
import { fakeHost } from './fakeHost';

type ScreenFlow = { mount(): void };

/** Lets everything happen that needs no time. */
export const settle = () => jest.advanceTimersByTimeAsync(0);

/** Shows a screen's flow, and waits for what it does by itself. */
export async function openFlow<T extends ScreenFlow>(
  Controller: new (context: FlowContext, params: RouteParams, focusField: () => void) => T,
  params: RouteParams = {},
  changes: Partial<AuthStackScreenProps> = {},
) {
  const surroundings = fakeHost(changes);
  const focusField = jest.fn();
  const controller = new Controller(surroundings.context, params, focusField);
  controller.mount();
  await settle();
  return { ...surroundings, controller, focusField };
}
