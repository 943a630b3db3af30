import type { AuthStackScreenProps } from '../AuthStackScreenProps';
import type { LoginEventDefinition, LoginEventParams } from '../analytics/LoginEventDefinition';

/**
 * Hands an event to the host's analytics client. The session of the running login goes along: the host's own
 * store doesn't know it yet.
 */
export function sendTaxonomyEvent(
  props: { screenProps?: Pick<AuthStackScreenProps, 'Taxonomy'> },
  event: LoginEventDefinition,
  params: LoginEventParams = {},
) {
  const overrides: LoginEventParams = {};
  if (params.SSID) overrides.ssid = params.SSID;
  if (params.userId) overrides.userId = params.userId;
  props.screenProps?.Taxonomy?.queue(event, params, overrides);
}
