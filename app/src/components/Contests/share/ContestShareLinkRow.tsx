/*
 * Draws a caption joined to a share button, in two arrangements that differ only in which of them
 * stands in front. Both exported components pass their props to one inner row, which decides
 * whether to show at all. A press reports the event and then opens the share sheet with the
 * contest's message.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { isPlaystoreBuild } from '@/core/constants/flavour';
import type { ContestRecord } from '@/core/records/contests';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { shareWithFriends } from './shareWithFriends';

type ShareRowProps = { contest: ContestRecord; matchId: number };

function ShareRow({ contest, matchId, isButtonFirst }: ShareRowProps & { isButtonFirst?: boolean }) {
  const { contestId, joinedTeamCount, bafShareLinkText, bafMsgText = '' } = contest;
  // Store builds don't offer sharing, and a contest without a caption has no row. Callers can
  // therefore render it for any contest without asking first.
  if (isPlaystoreBuild || !bafShareLinkText) return null;
  // The event is queued before the sheet opens, so it counts presses and not messages that were
  // really sent.
  const share = () => {
    const event = TaxonomyEvents.CONTESTS.T_CONTEST_CLICK_ON_CONTEST_SHARE;
    Taxonomy.queue(event, { matchId, contestId, joinedTeamCount });
    shareWithFriends(bafMsgText);
  };
  // The caption comes first in the tree in both forms; the turned style only reverses how they are
  // drawn. The rounded corners change sides with it, so that they stay on the outside and the
  // edges that meet stay square.
  return (
    <View style={[styles.row, isButtonFirst && styles.turned]}>
      <View style={[styles.caption, isButtonFirst ? styles.right : styles.left]}>
        <CardText
          id={TestIds.Contests.contestDetailCardShareMessage(contestId)}
          size={11}
          color={colors.textGrayDarker7}
          lines={1}
        >
          {bafShareLinkText}
        </CardText>
      </View>
      <TouchableOpacity
        {...setTestIdPlatform(TestIds.Contests.contestDetailCardShare(contestId), 'Share ')}
        role="button"
        hitSlop={8}
        onPress={share}
        style={[styles.button, isButtonFirst ? styles.left : styles.right]}
      >
        <CardText weight="bold" size={11} color={colors.textWhite}>
          {'Share '}
        </CardText>
        <Svg width={11} height={12} viewBox="0 0 11 12">
          <Path d="m3 6 5-3.4M3 6l5 3.4" stroke={colors.bgWhite} strokeWidth={1.1} />
          <Path
            d="M2 4.2a1.8 1.8 0 1 1 0 3.6 1.8 1.8 0 0 1 0-3.6ZM9 .4A1.8 1.8 0 1 1 9 4 1.8 1.8 0 0 1 9 .4ZM9 8a1.8 1.8 0 1 1 0 3.6A1.8 1.8 0 0 1 9 8Z"
            fill={colors.bgWhite}
          />
        </Svg>
      </TouchableOpacity>
    </View>
  );
}

/** What a friend who follows the user's link brings, and the way to send it. */
export const ContestShareLinkRow = (props: ShareRowProps) => <ShareRow {...props} />;

/** The same, with the button in front. */
export const ContestShareRow = (props: ShareRowProps) => <ShareRow {...props} isButtonFirst />;

/**
 * Both forms end up at the right edge: `row` by flex-end, and `turned` by flex-start, since
 * row-reverse starts from the right. The caption may shrink, so a long text is cut to its one line
 * before it pushes the button out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-end', marginTop: 8 },
  turned: { flexDirection: 'row-reverse', justifyContent: 'flex-start' },
  left: { borderTopLeftRadius: 4, borderBottomLeftRadius: 4 },
  right: { borderTopRightRadius: 4, borderBottomRightRadius: 4 },
  caption: {
    flexShrink: 1,
    height: 24,
    justifyContent: 'center',
    paddingHorizontal: 10,
    backgroundColor: '#fff6da',
  },
  button: {
    height: 24,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 10,
    backgroundColor: colors.bgBlueDarker1,
  },
});
