/*
 * Builds a group's title; the dash depends on the name alone.
 */
import type { MatchGroup } from './matchRows';

export const groupTitle = ({ groupName, mains }: MatchGroup) =>
  `${groupName ? `${groupName} - ` : ''}${mains[0]?.seriesDname ?? ''}`;
