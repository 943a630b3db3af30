/*
 * Draws the bar below the invitation, with two buttons of equal width: one to the lobby, one to
 * join the contest. The contest decides the join button's label, whether it can be pressed and
 * whether it looks pale. The parent decides when the tip stands above that button, and gets the
 * presses through onLobby and onJoin.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { ContestRecord } from '@/core/records/contests';
import { useScreenGround } from '@/ui/hooks/useScreenGround';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { hasAllTeams, isFull } from '../../Contests/contestFacts';

const ids = TestIds.PrivateContest;
/**
 * The break shapes the bubble's lines; the test label gets a space in its place.
 */
const TIP = 'You can also join the Private Contest\nto compete with your friends';

type InviteFooterProps = {
  contest: ContestRecord;
  hasTooltip: boolean;
  onLobby: () => void;
  onJoin: () => void;
};

export function InviteFooter({ contest, hasTooltip, onLobby, onJoin }: InviteFooterProps) {
  useScreenGround(colors.bgWhite);
  // Two facts disable the join button, but just this one makes it pale: when only isFull holds,
  // the button keeps its full colour and takes no press.
  const hasNoMore = hasAllTeams(contest);
  const text = contest.userJoinedTeams.length ? 'Join +' : 'Join this Contest';
  return (
    <View style={styles.footer}>
      <TouchableOpacity
        {...setTestIdPlatform(ids.goToLobby, 'Go to Lobby')}
        role="button"
        onPress={onLobby}
        style={styles.button}
      >
        <CardText weight="bold" size={14} color={colors.textBlue}>
          Go to Lobby
        </CardText>
      </TouchableOpacity>
      <View style={styles.button}>
        {hasTooltip ? (
          <View style={styles.tip}>
            <View
              {...setTestIdPlatform(ids.inviteScreenJoinButton, TIP.replace('\n', ' '))}
              style={styles.bubble}
            >
              <CardText weight="bold" size={11} color={colors.textWhite} style={styles.tipText}>
                {TIP}
              </CardText>
            </View>
            <View style={styles.arrow} />
          </View>
        ) : null}
        <TouchableOpacity
          {...setTestIdPlatform(ids.joinThisContest, text)}
          role="button"
          disabled={hasNoMore || isFull(contest)}
          onPress={onJoin}
          style={[styles.join, hasNoMore && styles.pale]}
        >
          <CardText weight="bold" size={14} color={colors.textWhite}>
            {text}
          </CardText>
        </TouchableOpacity>
      </View>
    </View>
  );
}

/**
 * The arrow is a box without size whose borders are 7 thick. With the side borders transparent,
 * the top one is left as a triangle 14 wide and 7 high that points down.
 */
const ARROW = 7;

/**
 * The tip is taken out of the layout and ends 50 above the bottom of its button's box, so it
 * clears a box 42 high by 8. At 256 wide it can lie over its neighbours, and pointerEvents lets
 * touches through to them. The arrow repeats the bubble's colour, so the two have to change
 * together.
 */
const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 10,
    backgroundColor: colors.bgWhite,
    boxShadow: '0 -1px 4px rgba(16, 32, 56, 0.14)',
  },
  button: { flex: 1, minHeight: 42, alignItems: 'center', justifyContent: 'center' },
  join: {
    alignSelf: 'stretch',
    height: 42,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: colors.bgGreenDaker1,
  },
  pale: { opacity: 0.7 },
  tip: { position: 'absolute', right: 0, bottom: 50, width: 256, pointerEvents: 'none' },
  bubble: {
    paddingHorizontal: 12,
    paddingVertical: 9,
    borderRadius: 5,
    backgroundColor: 'rgba(0, 0, 0, 0.9)',
  },
  tipText: { lineHeight: 16, textAlign: 'center' },
  arrow: {
    alignSelf: 'flex-end',
    marginRight: 80,
    width: 0,
    height: 0,
    borderLeftWidth: ARROW,
    borderRightWidth: ARROW,
    borderTopWidth: ARROW,
    borderLeftColor: colors.transparent,
    borderRightColor: colors.transparent,
    borderTopColor: 'rgba(0, 0, 0, 0.9)',
  },
});
