/*
 * Draws one booster of a contest as a FactRow: its icon, its usp text and, at the end, how the
 * user stands to it. BoosterRow asks boosterStatus about this perkId, and Status turns the answer
 * into words or a button by its kind. A press on Apply goes back up through onApply, with the
 * perkId added on the way.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  type BoosterStatus,
  boosterStatus,
} from '@/components/Contests/olderCards/description/boosterStatus';
import type { ContestRecord, JoinedTeamEntry } from '@/core/records/contests';
import { Buttons } from '@/ui/buttons/Buttons';
import { Picture } from '@/ui/common/Picture';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { base } from '@/ui/theme/DesignTokens';
import { FactRow } from './FactRow';
import type { Booster } from './factsOf';

const ids = TestIds.LoyaltyPoints;
const green = { weight: 'medium', size: 12, color: base.secondary0 } as const;

const Badge = ({ children }: { children: ReactNode }) => <View style={styles.badge}>{children}</View>;

type StatusProps = { perkId: number; status: BoosterStatus; onApply: () => void };

function Status({ perkId, status, onApply }: StatusProps) {
  const id = ids.boosterStatus(perkId);
  // Built before the switch because two kinds use it, 'apply' and 'applyMore'. It carries the same
  // test id as the text of the other kinds, which is unique in a row since one case is drawn at a
  // time.
  const button = (
    <Buttons
      {...setTestIdPlatform(id, 'Apply')}
      btnType="borderPrimary"
      btnStyle="rounded"
      btnSize="small"
      fontWeight="bold"
      title="Apply"
      onPress={onApply}
    />
  );
  // There is no default: a kind added to BoosterStatus needs its own case, or the function ends
  // without returning an element.
  switch (status.kind) {
    case 'available':
      return (
        <CardText id={id} {...green}>
          {status.text}
        </CardText>
      );
    // Three pieces read as one phrase: with a text of 20 the row says Need, a coin, 20. The test
    // id covers the text alone.
    case 'deficient':
      return (
        <>
          <CardText size={12} color={base.dark200}>
            Need
          </CardText>
          <Picture source={require('@assets/images/booster/boosterCoin.svg')} style={styles.coin} />
          <CardText id={id} size={12} color={base.dark200}>
            {status.text}
          </CardText>
        </>
      );
    case 'applied':
      return (
        <>
          <Badge>
            <Icon name="checkmark" size={10} color={base.light0} />
          </Badge>
          <CardText id={id} {...green}>
            {status.text}
          </CardText>
        </>
      );
    case 'apply':
      return button;
    case 'applyMore':
      return (
        <>
          <Badge>
            <CardText weight="bold" size={9} color={base.light0}>
              1+
            </CardText>
          </Badge>
          {button}
        </>
      );
  }
}

/** An empty list counts as well: the service sends it for a team that has had a booster. */
const isTaken = ({ perkIds }: JoinedTeamEntry) => !!perkIds;

type BoosterRowProps = { contest: ContestRecord; booster: Booster; onApply: (perkId: number) => void };

/** What a booster does, and whether the user can have it. */
export function BoosterRow({ contest, booster: { perkId, iconUrl, usp }, onApply }: BoosterRowProps) {
  // isTaken is the rule by which a joined team counts as having a booster: perkIds of [] is truthy
  // and counts, an absent field does not. Without a status the icon and text still show, and the
  // end of the row stays empty.
  const status = boosterStatus(contest, perkId, isTaken);
  return (
    <FactRow
      id={`booster-text-${perkId}`}
      mark={
        <Picture uri={iconUrl} contentFit="contain" testID={ids.boosterIcon(perkId)} style={styles.icon} />
      }
      text={usp}
    >
      {status ? (
        <View style={styles.status}>
          <Status perkId={perkId} status={status} onApply={() => onApply(perkId)} />
        </View>
      ) : null}
    </FactRow>
  );
}

/**
 * The badge is 16 wide at least, and 3 of padding on each side leave 10, just the size of the
 * checkmark. Wider content stretches it from a circle into a pill.
 */
const styles = StyleSheet.create({
  icon: { width: 22, height: 22 },
  status: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  coin: { width: 13, height: 13 },
  badge: {
    minWidth: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    paddingHorizontal: 3,
    backgroundColor: base.secondary0,
  },
});
