import { handleQuizzerMsgs } from '@/core/helpers/PexoWebViewHelper';
import { isRecord } from '@/core/helpers/parseRecord';
import { commonPageRows } from '@/ui/web/commonPageRows';
import { ASK, type PageRows, pageAnswer, TELL } from '@/ui/web/pageBridge';
import type { Receipt } from './Deposits';
import { paymentRows } from './paymentRows';
import { sharingRows } from './sharingRows';

type Owner = Parameters<typeof commonPageRows>[0] &
  Parameters<typeof paymentRows>[0] & {
    onPaidOnPage: (receipt?: Receipt) => void;
    /** The page's own way back: a step in the page, or out of it. */
    onPageBack: () => void;
    closePage: () => void;
    openLink: (link: Record<string, unknown>) => void;
    clearTitleAndGoBack: () => void;
  };

/** The numbers that the identity pages have for who asks; anybody else's stays as it is. */
const hostOriginId = (id: unknown) => (id === 101 ? 5 : id === 102 ? 6 : id);

/** All that a page in the container may ask for. */
export function containerRows({
  onPaid,
  onPaidOnPage,
  onPageBack,
  closePage,
  openLink,
  clearTitleAndGoBack,
  ...owner
}: Owner): PageRows {
  const { post } = owner;
  return {
    ...commonPageRows({ mapOriginId: hostOriginId, ...owner }),
    ...paymentRows({ post, onPaid }),
    ...sharingRows(post),
    [ASK.PAGE_BACK]() {
      onPageBack();
      post(pageAnswer(TELL.NATIVE_HW_BACK_CLICKED, {}));
    },
    [ASK.CLOSE_PAGE]() {
      post(pageAnswer(TELL.CLOSE_PAGE_ACK, {}));
      closePage();
    },
    [ASK.ADD_CASH_COMPLETED]({ fields, data }) {
      // A receipt that can't be read is no deposit. A message without any receipt is one.
      if (fields || data == null || data === '') onPaidOnPage(fields ?? undefined);
    },
    [ASK.QUIZZER_PEXO_TO_VPX_EVENT]: ({ data }) => handleQuizzerMsgs(String(data)),
    [ASK.OPEN_LINK]({ data, fields }) {
      const link = isRecord(data) ? data : fields;
      if (link) openLink(link);
    },
    [ASK.CLEAR_TITLE_AND_GO_BACK]: clearTitleAndGoBack,
  };
}
