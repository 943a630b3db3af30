/*
 * Builds two contest detail events on one shared base, the match in str4 and the contest in str6;
 * the view-more event adds str3 to it.
 */
import type { Slots } from '../definition';
import { eventsOf } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';
import { contest, match } from '../slots';

const event = eventsOf(TaxonomyJourneys.CONTEST);

/**
 * sectionData is added only when truthy, and after the contest's fields, so it replaces a field of
 * that name.
 */
const matchAndSectionedContest: Slots = (reader, params) => ({
  str4: match(reader, params),
  str6: { ...contest(reader, params), ...(params.sectionData ? { sectionData: params.sectionData } : {}) },
});

export const ContestDetailsEvents = {
  T_VIP_CLICK_ON_CONTEST_DETAIL: event('click_on_vip_in_contest_detail_screen', matchAndSectionedContest),
  T_CLICK_ON_VIEW_MORE_LESS_ARROW: event(
    'click_on_view_more_less_arrow_in_contest_detail_screen',
    (reader, params) => ({
      ...matchAndSectionedContest(reader, params),
      str3: { showMoreButton: params.showMoreButton },
    }),
  ),
};
