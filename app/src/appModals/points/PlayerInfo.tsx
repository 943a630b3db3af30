/*
 * Shows a card with a player's name, a table of scoring actions and the total. All of it comes
 * from the player record passed in; nothing is fetched or added up here, so the total is the
 * record's own figure and not a sum of the rows. The close button and the frame's back action both
 * end in onClose, and the caller decides through modalVisible whether the card is seen.
 */
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import type { PlayerScoreLine } from '@/core/records/scores';
import { OverlayFrame } from '@/ui/dialogs/OverlayFrame';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import type { ModalHostProps } from '../ModalProps';
import { formatPoints } from './formatPoints';

/**
 * teamDName may be empty, as may the player's role: the line below the name joins what is there,
 * so "Bowler" without a team reads "Bowler" and not "Bowler | ".
 */
export type PlayerInfoProps = ModalHostProps & { player: PlayerScoreLine; teamDName: string };

const ids = TestIds.PlayerScoreInfo;
/**
 * as const keeps 'bold' a literal type; widened to string it could fail the weight prop of
 * CardText when spread.
 */
const head = { size: 12, weight: 'bold', color: colors.textGrayDarker5 } as const;
const total = { size: 15, weight: 'bold', color: colors.textGrayDarker9 } as const;

/** How one player earned his points, action by action. */
export function PlayerInfo({ player, teamDName, modalVisible, onClose }: PlayerInfoProps) {
  // scoreBreakup must be an object, since Object.entries throws on null or undefined. An empty one
  // gives a table with just the heading and the total. Its keys are the action names, shown as
  // they stand and used as row keys.
  const { playerId, playerDName, roleName, scoreBreakup, totalPoints } = player;
  // Wrapped so that the press event isn't handed to onClose as an argument.
  const close = () => onClose();
  return (
    <OverlayFrame
      visible={modalVisible}
      onBack={close}
      backdropColor={colors.modalTransparentBg}
      cardStyle={styles.card}
    >
      <View style={styles.header}>
        <View style={styles.player}>
          <CardText id={ids.playerName(playerId)} size={18} weight="bold" color={colors.textGrayDarker9}>
            {playerDName}
          </CardText>
          <CardText id={ids.teamName} size={12} color={colors.textGray}>
            {[roleName, teamDName].filter(Boolean).join(' | ')}
          </CardText>
        </View>
        <TouchableOpacity
          {...setTestIdPlatform(ids.close, 'Close')}
          role="button"
          hitSlop={10}
          onPress={close}
        >
          <Icon name="close-circle-outline" size={26} color={colors.textGrayDarker7} />
        </TouchableOpacity>
      </View>
      <View style={styles.table}>
        <View style={[styles.row, styles.tinted]}>
          <CardText id={ids.actionHeader} {...head} style={styles.action}>
            Action
          </CardText>
          <CardText id={ids.statsHeader} {...head} style={styles.figure}>
            Stat
          </CardText>
          <CardText {...head} style={styles.figure}>
            Points
          </CardText>
        </View>
        <ScrollView style={styles.rows}>
          {Object.entries(scoreBreakup).map(([action, { value, points }]) => (
            <View key={action} style={[styles.row, styles.line]}>
              <CardText
                id={ids.actionId(playerId)}
                size={13}
                color={colors.textGrayDarker8}
                style={styles.action}
              >
                {action}
              </CardText>
              <CardText
                id={ids.statsId(playerId)}
                size={13}
                color={colors.textGrayDarker5}
                style={styles.figure}
              >
                {value}
              </CardText>
              <CardText
                id={ids.pointsId(playerId)}
                size={13}
                weight="medium"
                color={colors.textGrayDarker8}
                style={styles.figure}
              >
                {formatPoints(points)}
              </CardText>
            </View>
          ))}
        </ScrollView>
        <View style={[styles.row, styles.tinted]}>
          <CardText id={ids.totalLabel} {...total} style={styles.action}>
            Total
          </CardText>
          <View style={styles.figure} />
          <CardText id={ids.totalCount} {...total} style={styles.figure}>
            {totalPoints}
          </CardText>
        </View>
      </View>
    </OverlayFrame>
  );
}

/**
 * The heading, the action rows and the total are separate flex rows, so they line up because they
 * share row, action and figure: widths of 2 : 1 : 1, or 120, 60 and 60 of 240. The total row keeps
 * an empty figure in the middle for the same reason. The table and its list may shrink but the
 * list doesn't grow, so a long list scrolls between heading and total, and a short one leaves no
 * gap.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 6, padding: 14 },
  header: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  player: { flex: 1, gap: 2 },
  table: {
    flexShrink: 1,
    marginTop: 12,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.borderGrayLighter7,
    overflow: 'hidden',
  },
  rows: { flexGrow: 0, flexShrink: 1 },
  row: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 10,
    paddingVertical: 6,
  },
  line: { borderBottomWidth: 1, borderBottomColor: colors.bgGrayLighter7 },
  tinted: { backgroundColor: colors.bgBlueLighter4 },
  action: { flex: 2 },
  figure: { flex: 1, textAlign: 'center' },
});
