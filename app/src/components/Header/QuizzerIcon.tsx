/*
 * Shows the quiz icon when the configuration has a picture for it, opens the quiz on a press and
 * offers the icon as anchor for the tooltip that points it out. The view travels from `HeaderIcon`
 * through `setRef` into state, and from there to `useQuizzerTooltip`.
 */
import { useState } from 'react';
import { Screen } from '@/core/constants/Screen';
import { WebView } from '@/core/constants/WebView';
import { avoidMultipleClicks } from '@/core/helpers/MultipleClicksHandler';
import { useAppSelector } from '@/core/store/hooks';
import type { Anchor } from '@/core/store/slices/headerTooltip';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { HeaderIcon } from './HeaderIcon';
import { useQuizzerTooltip } from './useQuizzerTooltip';

const INITIATION_POINT = 'quiz_icon';

/** Twice would lay two quizzes over each other. */
const openQuizzer = avoidMultipleClicks(() => {
  Taxonomy.queue(TaxonomyEvents.QUIZZER.T_CLICK_ON_QUIZZER_ICON, { initPoint: INITIATION_POINT });
  NavigationService.push(Screen.PEXOCONTAINER, {
    appUrl: WebView.pexoAppUrlKey.QUIZZER,
    queryParams: { initiationPoint: INITIATION_POINT },
  });
});

export function QuizzerIcon() {
  const picture = useAppSelector(({ root }) => root.configData.zkData?.appConfigs?.quizzer?.quizIconUrl);
  // State rather than a ref: setting it renders again, and that is how the tooltip hook learns
  // that the view exists.
  const [anchor, setAnchor] = useState<Anchor | null>(null);
  // Has to stay above the early return, because hooks must run in the same order at every render.
  // Without a picture the anchor is still null.
  useQuizzerTooltip(anchor);
  if (!picture) return null;
  return (
    <HeaderIcon
      {...setTestIdPlatform(TestIds.Quiz.quizIconLobby, 'Quiz')}
      icon={picture}
      setRef={setAnchor}
      onPress={openQuizzer}
    />
  );
}
