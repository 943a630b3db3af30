/*
 * Draws one carrom tournament and offers the action that fits its state. A single status, worked
 * out from the item, goes to the rule functions, which answer with the pill, the seats, the button
 * and the footer text; the card only lays these out. The rules name an action by a key, and the
 * card turns that key into a call of one of the caller's functions, for some actions after an
 * analytics event. Only the footer follows the clock by itself, apart from the offer timer.
 */
import { Pressable, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Trophy } from '@/components/Commons/Trophy';
import { LegacyEnums } from '@/core/constants/LegacyEnums';
import { getTrnCardStatus } from '@/core/helpers/CarromHelper';
import type { CarromTournament } from '@/core/records/carrom';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { useSecondTick } from '@/ui/hooks/useSecondTick';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { CarromDesignTokens } from '@/ui/theme/CarromDesignTokens';
import { Buttons } from '../look/Buttons';
import { Mark } from '../look/marks';
import { Timer } from '../look/Timer';
import { Title } from '../look/Title';
import { CardFrame, CardTop } from './CardFrame';
import { coinsText } from './coinsText';
import { GuaranteedTag } from './GuaranteedTag';
import { TournamentPrize } from './TournamentPrize';
import { buttonOf, type CardStatus, footerOf, pillOf, seatsOf } from './tournamentRules';

const ids = TestIds.Carrom;
const { base, typography, widthToDp } = CarromDesignTokens;
const { fs10, fs12, fs18 } = typography.fontSize;
const { CARROM } = TaxonomyEvents;
/**
 * Compared with the item's userStatus: this value leaves the left corner empty, and any other puts
 * the joined mark there.
 */
const NOT_JOINED = 1;

/**
 * Each function gets the whole tournament, so the caller can share one set among all cards.
 */
export type TournamentActions = {
  joinNowPressed: (item: CarromTournament) => void;
  withdrawTournamentPressed: (item: CarromTournament) => void;
  playNowTournamentPressed: (item: CarromTournament) => void;
  openTournamentDetails: (item: CarromTournament) => void;
};

type Props = TournamentActions & {
  /**
   * A discount or its end is shown as long as the item carries it; tournamentAt in offers.ts is
   * what removes them when the offer is over.
   */
  item: CarromTournament;
  isCompact: boolean;
  /** Its button takes no press yet. */
  isUnread: boolean;
  isBusy: boolean;
};

function EntryFee({ item: { entryFee, discEntryFee } }: { item: CarromTournament }) {
  // A fee of 50 with a discount to 20 reads Entry fee ₹20, followed by ₹50 struck through. A
  // discount of 0 or none falls back to the 50 alone, unlike the game card, where only null means
  // no offer. Without a usual fee the text is Free.
  const fee = entryFee ? `Entry fee ₹${discEntryFee || entryFee}` : 'Free';
  return (
    <View style={styles.row}>
      <Title
        {...setTestIdPlatform(ids.trnCardEntryFee, fee)}
        title={fee}
        textType="title16"
        weight="medium"
        color={base.primary670}
      />
      {discEntryFee ? (
        <Title title={`₹${entryFee}`} textType="title16" strikeThrough color={base.secondary750} />
      ) : null}
    </View>
  );
}

/**
 * A component of its own so that the tick of each second rerenders this strip and not the whole
 * card.
 */
function Footer({ status, item }: { status: CardStatus; item: CarromTournament }) {
  // The text can run out while the card is on screen, for example when registration ends. The
  // outer view keeps its height then, and only the dark band goes.
  const text = footerOf(status, item, useSecondTick());
  return (
    <View style={styles.footer}>
      {text ? (
        <View style={styles.band}>
          <Title
            {...setTestIdPlatform(ids.trnCardBottomMessage, text)}
            title={text}
            textType="title12"
            color={base.light0}
          />
        </View>
      ) : null}
    </View>
  );
}

/** One tournament, and what the user can do about it now. */
export function TournamentCard({ item, isCompact, isUnread, isBusy, ...actions }: Props) {
  // Taken once for each render and shared by all the rules below, so that the button, the pill and
  // the footer can't speak of different states.
  const status = getTrnCardStatus(item);
  const { displayName, userStatus, poolType, discEndTime, gameDetailsDO: game } = item;
  // Each of the three may be missing, and its part is then left out. A button can also come with a
  // label but no act, such as JOIN WAITLIST for a full tournament whose status is 5; it is shown
  // disabled.
  const [pill, seats, button] = [pillOf(status, item), seatsOf(status, item), buttonOf(status, item)];
  const format = coinsText(
    LegacyEnums.CARROM.CARROM_GAME_FORMAT[game.gameFormat],
    game.puckCnt,
    game.queenPresent,
  );
  // Shared by the card's top, the info button and the leaderboard action. The info button lies
  // inside the pressable top but takes its own touch, so one press opens the details once.
  const openDetails = () => actions.openTournamentDetails(item);
  // The keys have to match the act names that buttonOf gives, since the button looks its handler
  // up here by that name.
  const presses = {
    join: () => actions.joinNowPressed(item),
    // Joins through the same function as a plain join; the event queued before it is what tells
    // the two apart, along with how many seats were filled.
    joinWaitlist() {
      Taxonomy.queue(CARROM.T_JOIN_NOW_CLICKED_WAITLIST, { item, seats_filled: item.joinCnt, status });
      actions.joinNowPressed(item);
    },
    withdraw: () => actions.withdrawTournamentPressed(item),
    play: () => actions.playNowTournamentPressed(item),
    // The leaderboard has no function of its own: it is reached through the details, and the event
    // records that the user came from this button.
    showLeaderboard() {
      const source_of_invocation = 'leaderboard_cta_on_tournament_card';
      Taxonomy.queue(CARROM.T_TOURNAMENT_LEADERBOARD_DETAILS_CLICKED, { item, source_of_invocation, status });
      openDetails();
    },
  };
  // Withdrawing and looking at the leaderboard get a plain border without gradient or shadow; the
  // other actions, and a button without one, are filled.
  const isOutlined = button?.act === 'withdraw' || button?.act === 'showLeaderboard';
  return (
    <CardFrame isCompact={isCompact}>
      <Pressable accessible={false} onPress={openDetails}>
        <CardTop>
          <View style={styles.head}>
            <View style={styles.corner}>
              {userStatus === NOT_JOINED ? null : <Mark name="joined" size={fs18} />}
            </View>
            <Title
              {...setTestIdPlatform(ids.trnCardName, displayName)}
              title={displayName}
              textType="title14"
              textCase="uppercase"
              numberOfLines={1}
              ellipsizeMode="tail"
              color={base.secondary900}
              styleProps={styles.name}
            />
            <TouchableOpacity
              accessibilityLabel="Tournament details"
              role="button"
              hitSlop={12}
              onPress={openDetails}
              style={styles.corner}
            >
              <Mark name="info" size={fs18} />
            </TouchableOpacity>
          </View>
          <View {...setTestIdPlatform(ids.trnCardPrizeIcon)}>
            <Trophy width={widthToDp(isCompact ? 9 : 12)} />
          </View>
          <TournamentPrize item={item} />
          <GuaranteedTag prizeType={poolType} />
        </CardTop>
      </Pressable>
      <View style={[styles.details, isCompact && styles.tight]}>
        {discEndTime ? (
          <View style={styles.line}>
            <Title title="Offer valid till " textType="title10" color={base.success720} />
            <Timer offerEndTime={discEndTime} style={styles.timer} />
          </View>
        ) : null}
        <EntryFee item={item} />
        {pill ? (
          <View style={styles.pill}>
            {pill === 'LIVE' ? <Mark name="live" size={fs12} /> : null}
            <Title
              {...(pill !== 'LIVE' && setTestIdPlatform(ids.trnCardStartTime, pill))}
              title={pill}
              textType="title12"
              color={base.light0}
            />
          </View>
        ) : null}
        {seats ? (
          <Title
            {...setTestIdPlatform(ids.trnCardSeatsStatus, seats)}
            title={seats}
            textType="title12"
            color={base.light0}
          />
        ) : null}
        <Title
          {...setTestIdPlatform(ids.trnCardGameFormat, format)}
          title={format}
          textType="title12"
          numberOfLines={1}
          ellipsizeMode="tail"
          color={base.secondary900}
        />
      </View>
      <View style={styles.action}>
        {button ? (
          <Buttons
            title={button.label}
            btnType={isOutlined ? 'btnBorderPrimary' : 'btnGradientPrimary'}
            btnSize="large"
            btnStyle="roundedPill"
            gradient={!isOutlined}
            shadow={!isOutlined}
            fontWeight={isOutlined ? 'regular' : 'medium'}
            disabled={!button.act}
            isUnread={isUnread}
            isBusy={isBusy}
            labTestID={ids.trnCardActionButton}
            labAccessibilityLabel={ids.trnCardActionButton}
            onPress={button.act && presses[button.act]}
            styleProps={styles.button}
          />
        ) : null}
      </View>
      <Footer status={status} item={item} />
    </CardFrame>
  );
}

/**
 * The action and footer rows have fixed heights, so a card without a button or a message stays as
 * high as its neighbours. Both corners are equally wide even when the left one is empty, which
 * keeps the name in the middle.
 */
const styles = StyleSheet.create({
  head: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center' },
  corner: { width: fs18 + 4, alignItems: 'center' },
  name: { flex: 1, marginHorizontal: 6, textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center' },
  timer: { fontSize: fs10, color: base.success720 },
  details: { minHeight: 124, alignItems: 'center', justifyContent: 'center', gap: 8, marginVertical: 12 },
  tight: { minHeight: 108, gap: 5, marginVertical: 6 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 4,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: base.secondary750,
    borderRadius: 20,
  },
  action: { height: widthToDp(11.2) + 6, justifyContent: 'center' },
  button: { marginHorizontal: 24 },
  footer: { height: fs12 + 16, marginTop: 12 },
  band: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.25)' },
});
