/*
 * Turns a football event into a short label: a goal without an assisting player gives null, a
 * second yellow card reads as a red one, and an unlisted type gives undefined.
 */
import type { FootballEvent } from '@/core/records/scores';

type LabelledEvent = Pick<FootballEvent, 'eventType' | 'assistingPlayerDName'>;

export function EventStringGenerator({ eventType, assistingPlayerDName }: LabelledEvent) {
  switch (eventType) {
    case 'GOAL_SCORED':
      return assistingPlayerDName ? `Assist: ${assistingPlayerDName}` : null;
    case 'OWN_GOAL':
      return 'Own Goal';
    case 'RED_CARD':
    case 'SECOND_YELLOW_CARD':
      return 'Red Card';
    case 'YELLOW_CARD':
      return 'Yellow Card';
    case 'SUBSTITUTION':
      return 'Substituted';
  }
}
