import { StyleSheet } from 'react-native';
import { TicketIcon } from '@/components/Contests/entry/TicketIcon';
import type { PrizeStructureEntry } from '@/core/records/contests';
import { Picture } from '@/ui/common/Picture';
import { CardText } from '@/ui/text/CardText';
import { windowSize } from '@/ui/theme/windowSize';
import { hasTicket } from './prizeRules';

type PrizeExtrasProps = {
  band: PrizeStructureEntry;
  position: number;
  /** A ticket is added to the money also where there is none. */
  alwaysAdds?: boolean;
  lines?: number;
};

const Plus = () => <CardText size={12}>+</CardText>;

/** What a rank wins besides money: a ticket, a thing. */
export function PrizeExtras({ band, position, alwaysAdds, lines }: PrizeExtrasProps) {
  const { amount, ticketName, whiteGoods, whiteGoodsUrl } = band;
  return (
    <>
      {hasTicket(band) ? (
        <>
          {amount || alwaysAdds ? <Plus /> : null}
          <TicketIcon height={13} />
          <CardText size={12}>{ticketName}</CardText>
        </>
      ) : null}
      {whiteGoods ? <Plus /> : null}
      {whiteGoodsUrl ? (
        <Picture
          uri={whiteGoodsUrl}
          contentFit="contain"
          testID={`white-goods-img-prize-row-${position}`}
          style={styles.picture}
        />
      ) : null}
      {whiteGoods ? (
        <CardText id={`white-goods-prize-row-${position}`} size={12} lines={lines} style={styles.name}>
          {whiteGoods}
        </CardText>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  picture: { width: windowSize.width * 0.0833, height: windowSize.width * 0.0555 },
  name: { flexShrink: 1 },
});
