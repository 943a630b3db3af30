/*
 * Turns the sections of a lobby into one flat array of rows, each with a key that stays the same
 * between renderings. Cards are put between the sections first, and then each section unfolds into
 * its heading, contests or share row. The listed ids are looked up among the current contests at
 * each call, so the rows follow the store while the sections stay as they were.
 */
import {
  type CardRow,
  cardKey,
  insertZoneCards,
  isCardRow,
} from '@/components/Commons/zoneTemplates/insertZoneCards';
import { Contest } from '@/core/constants/Contest';
import type { NicZoneItem } from '@/core/notifier/zoneTypes';
import type { ContestRecord, ContestSection } from '@/core/records/contests';
import { findListed, type ListedSection } from './listedContests';

const { DYW, RECOMMENDED } = Contest.CONTEST_SECTION_TYPE;
/** Sections of this type come before the recommended ones when it is about the cup. */
const WITH_TROPHY = 2;

/**
 * In a contest row `key` is the id that was listed and `contestId` the one to show now: 11 and 12
 * once contest 12 has followed 11.
 */
export type SectionRow =
  | { kind: 'head'; section: ContestSection; hasTrophy: boolean }
  | { kind: 'contest'; section: ContestSection; key: number; contestId: number; isFirst: boolean }
  | { kind: 'share'; section: ContestSection }
  | CardRow;

type Lobby = {
  sections: readonly ListedSection[];
  contests: readonly ContestRecord[];
  cards: readonly NicZoneItem[];
  match: { isDoubled: boolean; hasAssets: boolean; hasCup: boolean };
};

/**
 * Serves a doubled match for which no DYW section came. Nothing is listed in it, so it yields a
 * share row at most, and none when the match has assets.
 */
const placeholder: ListedSection = { id: -1, type: DYW, cIds: [], allcIds: [], listed: [] };

export const groundOf = ({ type, color }: ContestSection) => (type === RECOMMENDED ? color : undefined);

/**
 * The order of the array decides, not that of the sections: where both types occur, WITH_TROPHY
 * wins even if a recommended section stands above it.
 */
function trophyType(sections: readonly ContestSection[]) {
  return [WITH_TROPHY, RECOMMENDED].find((type) => sections.some((section) => section.type === type));
}

/** The sections one below the other, with the promotional cards at their places between them. */
export function sectionRows({ sections, contests, cards, match }: Lobby): SectionRow[] {
  const hasDoubled = sections.some(({ type }) => type === DYW);
  const all = match.isDoubled && !hasDoubled ? [placeholder, ...sections] : sections;
  const withTrophy = match.hasCup && !match.isDoubled ? trophyType(sections) : undefined;
  return insertZoneCards(all, cards).flatMap((section): SectionRow[] => {
    if (isCardRow(section)) return [section];
    const isDoubled = section.type === DYW;
    const found = findListed(section.listed, contests);
    const rows = found.map(({ key, contest }, at) => ({
      kind: 'contest' as const,
      section,
      key,
      contestId: contest.contestId,
      isFirst: at === 0,
    }));
    if (!isDoubled) return [{ kind: 'head', section, hasTrophy: section.type === withTrophy }, ...rows];
    // A doubled section has no heading. With no contest found and hasAssets true it leaves no row
    // at all.
    return found.length || !match.hasAssets ? [...rows, { kind: 'share', section }] : rows;
  });
}

/**
 * Built on the listed key, not on contestId: "5-contest-11" stays when contest 12 takes the place
 * of 11, so the list keeps the row instead of mounting a new one.
 */
export function sectionRowKey(row: SectionRow): string {
  if (isCardRow(row)) return cardKey(row);
  return `${row.section.id}-${row.kind}${row.kind === 'contest' ? `-${row.key}` : ''}`;
}
