/*
 * Builds the table of handlers for a web page that lies over the current screen. It starts from
 * the shared rows and then overrides those that must show, close or leave this page, so the
 * overrides have to stay after the spread.
 */
import { PRODUCT_WEB_HOST } from '@/core/constants/buildSettings';
import { DeepLinkManager } from '@/shell/services/deeplinks/DeepLinkManager';
import { commonPageRows } from '@/ui/web/commonPageRows';
import { isOwnLink } from '@/ui/web/ownLink';
import { ASK, type PageRows } from '@/ui/web/pageBridge';

type Owner = Parameters<typeof commonPageRows>[0] & {
  showPage: () => void;
  onClose: () => void;
  openRulesOfTournament?: () => void;
  navigation?: unknown;
};

/** What a page over the current screen may ask for. Showing, closing and links mean something else here. */
export function modalPageRows({
  showPage,
  onClose,
  openRulesOfTournament,
  navigation,
  ...owner
}: Owner): PageRows {
  const common = commonPageRows(owner);
  return {
    ...common,
    [ASK.GET_ZONE_DATA](request) {
      // The shared handler, if there is one, is called before the page is shown.
      common[ASK.GET_ZONE_DATA]?.(request);
      showPage();
    },
    [ASK.SHOW_PAGE_MODAL]: showPage,
    [ASK.CLOSE_PAGE]: onClose,
    [ASK.QUIZZER_PEXO_TO_VPX_EVENT]: onClose,
    [ASK.OPEN_TOURNAMENT_RULES]: openRulesOfTournament,
    [ASK.OPEN_APP_DEEP_LINK]({ fields }) {
      const url = fields?.url;
      if (!isOwnLink(url, PRODUCT_WEB_HOST)) return;
      // A link that fails the check above leaves the page open; an accepted one closes it before
      // the link is processed.
      onClose();
      DeepLinkManager.processDeeplink({ landingPageURL: url }, navigation);
    },
  };
}
