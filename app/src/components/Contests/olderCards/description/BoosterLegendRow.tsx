/*
 * Draws one booster in a contest's legend: icon, name and description at the left, and at the
 * right the state of the booster for this user. The state is worked out by boosterStatus, and
 * Status only turns its kind into text, a coin sum, a check mark or a button. A press goes back up
 * through applyBooster with the booster's perkId; nothing is kept here.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { ContestRecord } from '@/core/records/contests';
import { Picture } from '@/ui/common/Picture';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { type BoosterStatus, boosterStatus } from './boosterStatus';
import { LegendLine, LegendText } from './LegendLine';

const ids = TestIds.LoyaltyPoints;

/**
 * The caller binds the perkId into onApply, so Status needs its own perkId for test ids alone.
 */
type StatusProps = { perkId: number; status: BoosterStatus; onApply: () => void };

function Status({ perkId, status, onApply }: StatusProps) {
  // One id for whichever form is drawn, so a test finds the state without knowing its kind.
  const id = ids.boosterStatus(perkId);
  switch (status.kind) {
    case 'available':
      return (
        <CardText id={id} size={12} color={colors.textGrayDarker1}>
          {status.text}
        </CardText>
      );
    // The text holds the missing sum, such as "2.46 more", and reads on from "Need" and the coin.
    // The id sits on the sum alone.
    case 'deficient':
      return (
        <View style={styles.status}>
          <CardText size={12} color={colors.textGrayDarker7}>
            Need
          </CardText>
          <Picture source={require('@assets/images/booster/boosterCoin.svg')} style={styles.coin} />
          <CardText id={id} weight="bold" size={12} color={colors.textGrayDarker7}>
            {status.text}
          </CardText>
        </View>
      );
    case 'applied':
      return (
        <View style={styles.status}>
          <Icon name="checkmark" size={13} color={colors.bgGreen} />
          <CardText id={id} size={12} color={colors.textGrayDarker7}>
            {status.text}
          </CardText>
        </View>
      );
    // Takes the two kinds that can be pressed, "apply" and "applyMore". A kind added to
    // BoosterStatus would land here too and become a button unless it gets a case of its own.
    default: {
      // "applyMore" carries a count in place of a text, so its label is fixed and the count goes
      // into the badge: with the booster on one of two teams, "Apply +" and a 1.
      const text = status.kind === 'apply' ? status.text : 'Apply +';
      return (
        <TouchableOpacity
          {...setTestIdPlatform(id, text)}
          role="button"
          hitSlop={8}
          onPress={onApply}
          style={styles.status}
        >
          <CardText weight="bold" size={12} color={colors.textBlue}>
            {text}
          </CardText>
          {status.kind === 'applyMore' ? (
            <View style={styles.badge}>
              <CardText weight="bold" size={9} color={colors.textWhite}>
                {status.times}
              </CardText>
            </View>
          ) : null}
        </TouchableOpacity>
      );
    }
  }
}

/**
 * Taken from the contest record itself, so the row follows changes in the shape of boosterDetails.
 */
type Booster = NonNullable<ContestRecord['displayAttributes']['boosterDetails']>[number];

type BoosterLegendRowProps = {
  contest: ContestRecord;
  booster: Booster;
  applyBooster: (perkId: number) => void;
};

/** What a booster does, and whether the user can have it. */
export function BoosterLegendRow({ contest, booster, applyBooster }: BoosterLegendRowProps) {
  const { perkId, name, usp, iconUrl } = booster;
  // Null means there is no state to tell; the description is still drawn, without anything at its
  // end.
  const status = boosterStatus(contest, perkId);
  return (
    <LegendLine
      mark={
        <Picture uri={iconUrl} contentFit="contain" testID={ids.boosterIcon(perkId)} style={styles.icon} />
      }
    >
      <LegendText id={ids.boosterUSP(perkId)} style={styles.words}>
        <CardText weight="bold">{usp ? `${name}: ` : name}</CardText>
        {usp}
      </LegendText>
      {status ? <Status perkId={perkId} status={status} onApply={() => applyBooster(perkId)} /> : null}
    </LegendLine>
  );
}

const styles = StyleSheet.create({
  icon: { width: 16, height: 16, borderRadius: 8 },
  words: { flex: 1, paddingRight: 8 },
  status: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  coin: { width: 13, height: 13 },
  badge: {
    minWidth: 14,
    height: 14,
    borderRadius: 7,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.bgGreen,
  },
});
