/*
 * Turns short table rows into event definitions. defineGroup passes each row with the group's
 * settings to defineEvent, whose enrich builds the slot anew from the params at each call. Nothing
 * is shared between calls.
 */
import type { LoginEventDefinition, LoginEventParams } from './LoginEventDefinition';

/** A slot member takes the params member of its own name, or of the name after the colon, or a computed value. */
export type SlotMember = string | readonly [name: string, value: (params: LoginEventParams) => unknown];
type EventRow = readonly [label: string, ...members: SlotMember[]];

function slotOf(members: readonly SlotMember[], params: LoginEventParams): LoginEventParams {
  const slot: LoginEventParams = {};
  for (const member of members) {
    // 'error_code:errorCode' gives the name error_code and the value of params.errorCode. Without
    // a colon both ends of the split are the same text, so the name serves for both.
    const [name, value] =
      typeof member === 'string'
        ? ([member.split(':')[0] ?? member, params[member.split(':').pop() ?? member]] as const)
        : ([member[0], member[1](params)] as const);
    // Only undefined is left out. Null, 0, false and an empty text are sent.
    if (value !== undefined) slot[name] = value;
  }
  return slot;
}

type GroupSettings = { journey: string; slot?: 'str2' | 'str3'; alwaysLast?: SlotMember };

export function defineEvent(
  [label, ...members]: EventRow,
  { journey, slot = 'str3', alwaysLast }: GroupSettings,
): LoginEventDefinition {
  // Being last, this member also wins over one of the same name in the row, unless its value is
  // undefined.
  const all = alwaysLast ? [...members, alwaysLast] : members;
  return {
    label,
    journey,
    sendable: () => true,
    parentTag: () => 'fteventdata',
    enrich: (_reader, params) => ({ [slot]: slotOf(all, params) }),
  };
}

export function defineGroup<Key extends string>(
  settings: GroupSettings,
  rows: Record<Key, EventRow>,
): Record<Key, LoginEventDefinition> {
  const group = {} as Record<Key, LoginEventDefinition>;
  // The keys only name events for callers. What is sent comes from the row.
  for (const key of Object.keys(rows) as Key[]) group[key] = defineEvent(rows[key], settings);
  return group;
}

/** For events that are posted without a slot of their own. */
export const withoutSlot = (label: string, journey: string): LoginEventDefinition => ({
  label,
  journey,
  sendable: () => true,
  parentTag: () => 'fteventdata',
  enrich: () => ({}),
});
