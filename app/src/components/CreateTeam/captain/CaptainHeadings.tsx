/*
 * Holds the fixed texts above the list of captains: a legend of what captain and vice-captain
 * earn, and the column titles. The titles take their widths from captainColumns, which CaptainRow
 * uses too, and that is what keeps them over the right cells. Nothing here depends on the team or
 * the store.
 */
import { StyleSheet, View } from 'react-native';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { captainColumns } from './captainColumns';

const ids = TestIds.CreateTeam;

/**
 * The letters and the text have separate test ids, as they are separate pieces of text.
 */
type MultiplierProps = { letters: string; text: string; iconId: string; textId: string };

function Multiplier({ letters, text, iconId, textId }: MultiplierProps) {
  return (
    <View style={styles.multiplier}>
      <View style={styles.circle}>
        <CardText id={iconId} size={10} weight="bold" color={colors.textWhite}>
          {letters}
        </CardText>
      </View>
      <CardText id={textId} size={13} weight="medium" color={colors.textGrayDarker7}>
        {text}
      </CardText>
    </View>
  );
}

/** What the two places are worth. */
export function Multipliers() {
  // The factors are plain text for the user and compute nothing: a player with 40 points would
  // bring 80 as captain and 60 as vice-captain. CaptainRow writes the same 2x and 1.5x on its
  // buttons, so a change belongs in both.
  return (
    <View style={styles.multipliers}>
      <Multiplier letters="C" text="2x Points" iconId={ids.captainTopIcon} textId={ids.captainPointsInfo} />
      <Multiplier
        letters="VC"
        text="1.5x Points"
        iconId={ids.viceCaptainTopIcon}
        textId={ids.viceCPointsInfo}
      />
    </View>
  );
}

function Heading({ id, text }: { id: string; text: string }) {
  return (
    <CardText id={id} size={12} color={colors.textGrayDarker5}>
      {text}
    </CardText>
  );
}

/**
 * The order of the cells must follow that of a CaptainRow: picture, name and points, captain,
 * vice-captain. "Players" therefore stands over the pictures, and "Points" over the column that
 * has the name as well.
 */
export function CaptainHeadings() {
  return (
    <View style={styles.headings}>
      <View style={styles.player}>
        <Heading id={ids.players} text="Players" />
      </View>
      <View style={styles.points}>
        <Heading id={ids.points} text="Points" />
      </View>
      <View style={styles.place}>
        <Heading id={ids.captain} text="C %" />
      </View>
      <View style={styles.place}>
        <Heading id={ids.viceCaptain} text="VC%" />
      </View>
    </View>
  );
}

/**
 * The points cell takes the width left by the fixed columns, with the same padding of 10 as the
 * row's own middle cell, so title and text start at the same edge. The circle's radius of 11 is
 * half its side of 22.
 */
const styles = StyleSheet.create({
  multipliers: { flexDirection: 'row', justifyContent: 'center', gap: 28, paddingBottom: 12 },
  multiplier: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  circle: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 11,
    backgroundColor: colors.bgBlack,
  },
  headings: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: colors.borderGrayLighter7,
    backgroundColor: colors.bgWhite,
  },
  player: { width: captainColumns.picture, alignItems: 'center' },
  points: { flex: 1, paddingHorizontal: 10 },
  place: { width: captainColumns.place, alignItems: 'center' },
});
