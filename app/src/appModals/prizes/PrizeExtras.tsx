/*
 * Draws the prizes that stand beside a rank's money: a ticket, and goods as a text, a picture or
 * both. The parts come in a fragment, so the caller's container decides how they flow and wrap.
 * OlderPrizeCell takes only TicketPrize from here and writes goods itself.
 */
import { StyleSheet, View } from 'react-native';
import { TicketIcon } from '@/components/Contests/entry/TicketIcon';
import type { PrizeStructureEntry } from '@/core/records/contests';
import { Picture } from '@/ui/common/Picture';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { windowSize } from '@/ui/theme/windowSize';
import { hasTicket } from './prizeRules';

type PrizeExtrasProps = {
  band: PrizeStructureEntry;
  /**
   * Used for test ids only.
   */
  position: number;
  /** Puts the "+" before a ticket even where there is no money to add it to. */
  alwaysAdds?: boolean;
  /**
   * Limits the text of the goods; a ticket's name is not cut by it.
   */
  lines?: number;
  /** On a contest's own page, not in a dialog. */
  isOnPage?: boolean;
};

const Plus = ({ size = 12 }: { size?: number }) => <CardText size={size}>+</CardText>;

type TicketPrizeProps = { name?: string; isAdded: boolean; size?: number };

/** "+ a ticket": it moves to the next line as a whole. */
export const TicketPrize = ({ name, isAdded, size = 12 }: TicketPrizeProps) => (
  <View style={styles.part}>
    {isAdded ? <Plus size={size} /> : null}
    <TicketIcon height={13} />
    <CardText size={size} style={styles.name}>
      {name}
    </CardText>
  </View>
);

/** What a rank wins besides money: a ticket, a thing. */
export function PrizeExtras({ band, position, alwaysAdds, lines, isOnPage }: PrizeExtrasProps) {
  // An amount of 0 counts as no money, so the ticket gets its "+" only through alwaysAdds. The
  // plus before goods goes with their text, and a picture alone has none. On a page the picture
  // has another test id than in a dialog, and the View around the text gets one too; elsewhere
  // that spread adds nothing.
  const { amount, ticketName, whiteGoods, whiteGoodsUrl } = band;
  return (
    <>
      {hasTicket(band) ? <TicketPrize name={ticketName} isAdded={!!amount || !!alwaysAdds} /> : null}
      {whiteGoods || whiteGoodsUrl ? (
        <View style={styles.part}>
          {whiteGoods ? <Plus /> : null}
          {whiteGoodsUrl ? (
            <Picture
              uri={whiteGoodsUrl}
              contentFit="contain"
              testID={`${isOnPage ? 'prize-rows-whitegoods-image' : 'white-goods-img-prize-row'}-${position}`}
              style={styles.picture}
            />
          ) : null}
          {whiteGoods ? (
            <View
              {...(isOnPage && setTestIdPlatform(`prize-rows-whitegoods-text-${position}`, whiteGoods))}
              style={styles.name}
            >
              <CardText id={`white-goods-prize-row-${position}`} size={12} lines={lines}>
                {whiteGoods}
              </CardText>
            </View>
          ) : null}
        </View>
      ) : null}
    </>
  );
}

/**
 * A part may shrink but not outgrow its row, and the name shrinks inside it, so a long one wraps
 * beside its icon. On a window 360 wide the picture is about 30 by 20.
 */
const styles = StyleSheet.create({
  part: { maxWidth: '100%', flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  picture: { width: windowSize.width * 0.0833, height: windowSize.width * 0.0555 },
  name: { flexShrink: 1 },
});
