import type { SectionData } from '@/components/JoinContest/joinCall';
import { Screen } from '@/core/constants/Screen';
import type { ContestRecord } from '@/core/records/contests';

const { JOIN_FROM } = Screen;

/**
 * Where a card stands: in a section of the lobby, in the list of one section, among the joined contests, at the
 * top of its own page, or found by its code.
 */
export type CardPlace = 'section' | 'list' | 'joined' | 'detail' | 'invitation';

/** How the service knows the screen that a join comes from. */
export const screenTypes: Record<CardPlace, number> = {
  section: JOIN_FROM.NEW_SECTION_VIEW,
  list: JOIN_FROM.NEW_LIST_VIEW,
  joined: JOIN_FROM.MY_CONTEST,
  detail: JOIN_FROM.CONTEST_DETAIL,
  invitation: JOIN_FROM.MORE_MENU_PRIVATE_CONTEST,
};

/** What a screen says of the section that its cards come from, and of what the user did to it. */
export type CardSection = {
  sectionId?: number;
  sectionType?: number;
  filters?: object;
  sortBy?: number;
};

/** The section as events and joins tell it. */
export function sectionDataOf(section: CardSection | undefined): SectionData {
  if (!section) return {};
  const { sectionId, sectionType, filters, sortBy = 0 } = section;
  return {
    sectionId,
    versionId: 1,
    isSortApplied: sortBy > 0 ? 1 : 0,
    isFilterApplied: filters && Object.keys(filters).length > 0 ? 1 : 0,
    sectionType,
  };
}

/** What each kind of card is drawn from. */
export type CardProps = { contest: ContestRecord; place: CardPlace; sectionData: SectionData };
