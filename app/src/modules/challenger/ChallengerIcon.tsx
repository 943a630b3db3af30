/*
 * Draws the flag button of the headers, reports its presses and leads on to the challenges. The
 * mounted icon goes from setRef into state and from there to useChallengeTooltip. The dot follows
 * showChsColor among the HMS attributes in the store, and stays off while there are no attributes.
 */
import { useState } from 'react';
import Svg, { Circle, Path } from 'react-native-svg';
import { HeaderIcon } from '@/components/Header/HeaderIcon';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import type { Anchor } from '@/core/store/slices/headerTooltip';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { openChallengesOnce } from './openChallenges';
import { useChallengeTooltip } from './useChallengeTooltip';

const { CHALLENGER } = TaxonomyEvents;

/** The way to the challenges, in the headers; a dot says that something new waits. */
export function ChallengerIcon() {
  const { getState } = useAppStore();
  const hasNews = useAppSelector(({ allHMSData }) => !!allHMSData.attributes?.showChsColor);
  // State and not a ref: setting it renders again, which hands the mounted icon to the hook below.
  // Until then the hook gets null.
  const [anchor, setAnchor] = useState<Anchor | null>(null);
  useChallengeTooltip(anchor);
  const open = () => {
    // The route is read at the moment of the press. A selector would render the icon again at each
    // navigation.
    Taxonomy.queue(CHALLENGER.T_CLICK_ON_CHALLENGER_ICON_INIT, {
      initPoint: getState().root.nav.currentRoute,
    });
    Taxonomy.queue(CHALLENGER.T_CLICK_ON_CHALLENGER_ICON);
    openChallengesOnce();
  };
  return (
    <HeaderIcon
      {...setTestIdPlatform(TestIds.CHALLENGER.HUD_ICON, 'Challenges')}
      setRef={setAnchor}
      notificationDot={hasNews}
      onPress={open}
    >
      <Svg width={28} height={28} viewBox="0 0 28 28">
        <Circle cx={14} cy={14} r={13} fill="#fff2c7" stroke="#ffc600" strokeWidth={2} />
        <Path d="M9.5 7v15" stroke="#8a5a12" strokeWidth={2} strokeLinecap="round" />
        <Path d="M10.5 7.5h10l-3 3.6 3 3.6h-10Z" fill="#e02217" />
      </Svg>
    </HeaderIcon>
  );
}
