/*
 * Queues the analytics events for a press on a footer tab, chosen by the name of the target
 * screen. A target without a case queues nothing.
 */
import { Screen } from '@/core/constants/Screen';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';

const { FOOTER, MATCHCENTER, TICKET_STORE, VIDEO } = TaxonomyEvents;

export function reportTabPress(target: string) {
  const from = { initiationPoint: 'tabBarClick' };
  switch (target) {
    case Screen.MATCH_CENTER:
      Taxonomy.queue(FOOTER.T_HOME_CLICKED, from);
      // Home and promotions queue two events each; the one called an initiator goes without the
      // starting point.
      Taxonomy.queue(MATCHCENTER.T_CLICK_OF_HOME_INITIATOR);
      return;
    case Screen.MY_ACCOUNT:
      Taxonomy.queue(FOOTER.T_MY_ACCOUNT_CLICKED, from);
      return;
    case Screen.BAF:
      Taxonomy.queue(FOOTER.T_BAF_CLICKED, from);
      return;
    case Screen.PROMOTIONS:
      // Here the initiator is queued first, while for home it comes second.
      Taxonomy.queue(TICKET_STORE.T_TICKET_STORE_INITIATOR);
      Taxonomy.queue(FOOTER.T_PROMOTIONS_CLICKED, from);
      return;
    case Screen.More:
      Taxonomy.queue(FOOTER.T_MORE_CLICKED, from);
      return;
    case Screen.VIDEO_LIB_WEBVIEW:
      Taxonomy.queue(VIDEO.T_LIBRARY_OPENED, from);
      return;
    case Screen.CARROM_LOBBY:
      Taxonomy.queue(FOOTER.T_CARROM_CLICKED, from);
  }
}
