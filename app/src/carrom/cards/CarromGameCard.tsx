/*
 * Draws one carrom game as a card: prize or practice heading, trophy, fee, format, players online
 * and the play button. The contest's config decides nearly all of it, while the cash flag chooses
 * between the money texts and the free ones. The card keeps no state of its own and passes the
 * press to its caller. Its place next to the active card matters only for the test ids of the
 * neighbours.
 */
import { StyleSheet, View } from 'react-native';
import { Trophy } from '@/components/Commons/Trophy';
import { LegacyEnums } from '@/core/constants/LegacyEnums';
import { formatPrizeMoneyInCrores } from '@/core/helpers/money';
import type { CarromCardData } from '@/core/records/carrom';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { CarromDesignTokens } from '@/ui/theme/CarromDesignTokens';
import { Resp } from '@/ui/theme/Resp';
import { Buttons } from '../look/Buttons';
import { Mark } from '../look/marks';
import { Timer } from '../look/Timer';
import { Title } from '../look/Title';
import { CardFrame, CardTop } from './CardFrame';
import { coinsText } from './coinsText';

const ids = TestIds.Carrom;
const { base, typography } = CarromDesignTokens;

type Props = {
  /**
   * The card doesn't look at the clock to judge an offer: it shows one for as long as the config
   * carries it. gameAt in offers.ts takes the discount and its end out once the time has passed.
   */
  item: CarromCardData;
  index: number;
  /** The card in the middle. */
  activeIndex: number;
  /**
   * False makes it a practice card: the heading, 1 ON 1 in place of a prize, and Free Entry in
   * place of the fee row.
   */
  isCash: boolean;
  /**
   * Shrinks the trophy, the spacing and the least height of the details, so that the card fits
   * where there is little room.
   */
  isCompact: boolean;
  /** Its button takes no press yet. */
  isUnread: boolean;
  isBusy: boolean;
  /** More players than this are worth a line. */
  onlineThreshold: number | undefined;
  /**
   * Handed to the button as it is, without the item, so the caller has to tie it to this card's
   * game.
   */
  checkPermissionAndPlayNow: () => void;
};

/**
 * With a usual fee of 20 and an offer of 10, the row reads the 10 first and then the 20 struck
 * through. The entryFee test id goes to the price that holds now, and the usual fee moves to
 * entryFeeOld.
 */
function EntryFee({ config }: { config: CarromCardData['contestConfig'] }) {
  const { id, entryFee, discEntryFee } = config;
  // Only null means that there is no offer; a discounted fee of 0 is one too.
  const isOffer = discEntryFee !== null;
  const fee = formatPrizeMoneyInCrores(entryFee);
  // An offer of 0 gives null here, so the usual fee stands alone and struck through, with no new
  // amount before it.
  const offer = discEntryFee ? formatPrizeMoneyInCrores(discEntryFee) : null;
  return (
    <View style={styles.row}>
      <Title
        {...setTestIdPlatform(ids.entryFeeLabel(id), 'Entry fee')}
        title="Entry fee"
        textType="title16"
        weight="medium"
        color={base.light0}
      />
      {offer ? (
        <Title
          {...setTestIdPlatform(ids.entryFee(id), offer)}
          title={offer}
          textType="title16"
          weight="medium"
          color={base.primary670}
        />
      ) : null}
      <Title
        {...setTestIdPlatform(isOffer ? ids.entryFeeOld(id) : ids.entryFee(id), fee)}
        title={fee}
        textType="title16"
        weight="medium"
        strikeThrough={isOffer}
        color={isOffer ? base.secondary750 : base.primary670}
      />
    </View>
  );
}

/** One game: for money, or for practice. */
export function CarromGameCard(props: Props) {
  const { item, index, activeIndex, isCash, isCompact, onlineThreshold } = props;
  // The line about players needs strictly more than the threshold: with 100, a count of 100 stays
  // hidden and 101 is shown. Without a threshold the line is left out.
  const { contestConfig: config, activePlayers } = item;
  // The countdown needs both a discount and its end; an offer without an end still changes the fee
  // but shows no timer.
  const { id, winPrize, discEntryFee, discEndTime, gameFormat, puckCount, queenPresent } = config;
  // With card 2 active, cards 1 and 3 get the ids for the previous and the next card, and the
  // others, card 2 included, get none. The accessible flag comes after the spread ids so that it
  // wins, and keeps the wrapper from folding the whole card into one element for screen readers.
  const isBeside = Math.abs(index - activeIndex) === 1;
  const heading = isCash ? 'Win Prize' : 'Practice Match';
  const prize = isCash ? formatPrizeMoneyInCrores(winPrize) : '1 ON 1';
  // A game format that the table doesn't know gives undefined, which coinsText leaves out along
  // with its comma; a missing or zero puck count goes the same way.
  const format = coinsText(LegacyEnums.GAME_TYPE[gameFormat], puckCount, queenPresent);
  return (
    <View
      {...(isBeside && {
        ...setTestIdPlatform(
          index < activeIndex ? ids.previousGameCard : ids.nextGameCard,
          `${puckCount ?? ''} Pucks`.trim(),
        ),
        accessible: false,
      })}
      style={styles.place}
    >
      <CardFrame isCompact={isCompact}>
        <CardTop hasCorners>
          <Title
            {...setTestIdPlatform(isCash ? ids.winBanner(id) : ids.practiceContestHeader, heading)}
            title={heading}
            textType="title14"
            textCase="uppercase"
            weight="regular"
            color={base.secondary900}
          />
          <View {...setTestIdPlatform(ids.winPrizeCoins(id))}>
            <Trophy width={isCompact ? 40 : Resp({ sm: 50, md: 58, lg: 76 })} />
          </View>
          <Title
            {...setTestIdPlatform(ids.winPrize(id), prize)}
            title={prize}
            textType={isCash ? 'title24' : 'title14'}
            weight={isCash ? 'bold' : 'regular'}
            numberOfLines={1}
            color={base.light0}
          />
        </CardTop>
        <View style={[styles.details, isCompact && styles.tight]}>
          {discEntryFee !== null && discEndTime ? (
            <View style={styles.line}>
              <Title
                {...setTestIdPlatform(ids.offerInfo(id), 'Offer valid till')}
                title="Offer valid till "
                textType="title10"
                color={base.success720}
              />
              <Timer offerEndTime={discEndTime} style={styles.timer} />
            </View>
          ) : null}
          {isCash ? (
            <EntryFee config={config} />
          ) : (
            <Title
              {...setTestIdPlatform(ids.freeEntryLabel, 'Free Entry')}
              title="Free Entry"
              textType="title16"
              weight="medium"
              color={base.primary670}
            />
          )}
          <Title
            {...setTestIdPlatform(ids.puckCount(id), format)}
            title={format}
            textType="title12"
            numberOfLines={1}
            ellipsizeMode="tail"
            color={base.secondary900}
          />
          {onlineThreshold !== undefined && onlineThreshold < activePlayers ? (
            <View style={styles.row}>
              <Title title="Player Online" textType="title12" color={base.secondary900} />
              <Mark name="live" size={typography.fontSize.fs12} />
              <Title
                {...setTestIdPlatform(ids.playerOnlineCount(id), `${activePlayers}`)}
                title={activePlayers}
                textType="title12"
                weight="medium"
                color={base.light0}
              />
            </View>
          ) : null}
        </View>
        <Buttons
          title="PLAY NOW"
          btnType="btnGradientPrimary"
          btnSize="large"
          btnStyle="roundedPill"
          gradient
          shadow
          fontWeight="medium"
          labTestID={ids.playNow}
          labAccessibilityLabel={ids.playNow}
          isUnread={props.isUnread}
          isBusy={props.isBusy}
          onPress={props.checkPermissionAndPlayNow}
          styleProps={styles.button}
        />
      </CardFrame>
    </View>
  );
}

/**
 * In a compact card the tight style follows details in the list, so its height, gap and margins
 * replace the roomier ones.
 */
const styles = StyleSheet.create({
  place: { alignItems: 'center' },
  details: {
    minHeight: Resp({ sm: 104, md: 112, lg: 136 }),
    alignItems: 'center',
    justifyContent: 'center',
    gap: Resp({ sm: 7, md: 8, lg: 11 }),
    marginVertical: 16,
  },
  tight: { minHeight: 80, gap: 4, marginVertical: 5 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center' },
  timer: { fontSize: typography.fontSize.fs10, color: base.success720 },
  button: { marginHorizontal: 24 },
});
