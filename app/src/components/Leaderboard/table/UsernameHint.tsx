/*
 * Decides whether to point out the user's own name in the table, and draws the tooltip if so. The
 * hook joins three sources: the user's settings, the stored attribute saying in which phase the
 * hint was first shown, and the order of the board. Once shown, the phase is stored, which ties
 * later showings to that same phase.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Contest } from '@/core/constants/Contest';
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { Leaderboard } from '@/core/constants/Leaderboard';
import { Match } from '@/core/constants/Match';
import { HmsManager } from '@/core/featureData/HmsManager';
import { useAppSelector } from '@/core/store/hooks';
import { Tooltip } from '@/ui/common/Tooltip';
import { useCountedHint } from '@/ui/hooks/useCountedHint';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { useStanding } from '../board';
import { ROW_HEIGHT } from '../LiveLeaderboard';

const { NOTSHOWN, UPCOMING, LIVECOMPLETED } = Leaderboard.USERNAME_TOOLTIP_SHOWN;
const OWN_NAME = 'This is your username.';
/** The store's build has no profile in its menu. */
const TEXT = isPlaystoreBuild
  ? OWN_NAME
  : `${OWN_NAME} If you wish to change it go to profile section by clicking on more menu icon.`;

/** Shown once only: either before the match or after its start. */
function useUsernameHint(matchStatus: number | undefined) {
  // Compared with the text 'false', so absent user parameters or a boolean false don't ask for the
  // hint.
  const isGivenName = useAppSelector(({ root }) => root.configData.userParams?.usernameChanged === 'false');
  const shownIn = useAppSelector(({ allHMSData }) => allHMSData.attributes?.userNameTooltipLocation);
  // Looks at no more than the first two ids. An empty board gives first the value 0 and so false;
  // a single row needs only an id other than 0; from two rows on, the first must be one of the
  // user's teams.
  const isOwnNameOnTop = useStanding(({ order: [first = 0, second], teams }) =>
    second === undefined ? !!first : teams.get(first)?.teamType === Contest.TEAM_TYPE.MY_TEAM,
  );
  // Whatever isn't upcoming falls under LIVECOMPLETED, an unknown status included.
  const phase = matchStatus === Match.MATCH_STATUS.UPCOMING ? UPCOMING : LIVECOMPLETED;
  const isFirstShowing = !shownIn || shownIn === NOTSHOWN;
  // A hint first shown before the match may come back while the match is upcoming, but not after
  // its start, as shownIn then differs from phase. Within the phase useCountedHint has the last
  // word.
  const isShown = useCountedHint({
    feature: 'contests',
    counter: 'usernameTooltip',
    isWanted: isGivenName && isOwnNameOnTop && (isFirstShowing || shownIn === phase),
  });
  // Depends on isShown alone, so the phase is written when the hint appears and not again on later
  // renders. The check of isFirstShowing keeps a phase already stored from being overwritten.
  useEffect(() => {
    if (isShown && isFirstShowing) HmsManager.setHMSAttribute('userNameTooltipLocation', phase);
  }, [isShown]);
  return isShown;
}

/** Points at the user's own row, for who still has the name that he was given. */
export function UsernameHint({ matchStatus }: { matchStatus?: number }) {
  const isShown = useUsernameHint(matchStatus);
  if (!isShown) return null;
  return (
    <View style={styles.place}>
      <Tooltip
        {...setTestIdPlatform('username-tooltip', TEXT)}
        position="topCenter"
        tooltipSize="tooltipLg"
        bgColor={colors.bgGrayDarker5}
        childStyle={styles.box}
      >
        <CardText size={11} color={colors.textWhite} style={styles.text}>
          {TEXT}
        </CardText>
      </Tooltip>
    </View>
  );
}

/**
 * Starts 4 below the height of one row, so the bubble hangs under the first row, and lets touches
 * through to the rows that it covers.
 */
const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    top: ROW_HEIGHT + 4,
    left: '10%',
    width: '80%',
    pointerEvents: 'none',
  },
  /** Breaks within the bubble. */
  box: { flexShrink: 1 },
  text: { lineHeight: 16 },
});
