/*
 * Lets the user pick contests from the offer. The only state is the list of ids that were
 * unticked; the check boxes, the chosen contests handed to the footer and the reports all derive
 * from it. A tick changes that list, the next render filters the contests again, and the footer
 * reprices them. The contest that led to the offer, if there is one, stands on top without a check
 * box.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ContestCard } from '@/components/Contests/olderCards/ordinary/ContestCard';
import { removeModalFromQueue, showModalWithQueue } from '@/core/actions/modalQueueActions';
import type { ContestRecord } from '@/core/records/contests';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { ContestPlaceProvider } from '../../Contests/contestPlace';
import { BundleOfferBanner } from './BundleOfferBanner';
import { BundleOfferFooter } from './BundleOfferFooter';
import type { BundleViewProps } from './BundleWindow';
import { idsOf } from './bundleAmounts';
import { listHeight } from './listHeight';
import { reportBundle } from './openBundle';

const heads = [
  { id: 'total-prize', text: 'Total Prize' },
  { id: 'winners', text: 'Winners' },
  { id: 'entry-fee', text: 'Entry Fee' },
];

/** Every contest on offer is ticked at first; the discount follows the number that stays so. */
export function BundleOfferList({ flow, bundle }: BundleViewProps) {
  const { matchId, offer } = bundle;
  const { bundledContests, intentContests } = offer;
  // Keeping the unticked ids means that an empty list stands for "all ticked", with nothing to
  // fill in from the offer first.
  const [unticked, setUnticked] = useState<readonly number[]>([]);
  // Only the first one is shown. With an empty list `intent` is undefined and its card is left
  // out.
  const [intent] = intentContests;
  const place = { matchId, match: null, isLBOnAllContests: false };

  // Takes the id first and returns the press handler, made anew on each render so that it sees the
  // current list. With [7] unticked, pressing 7 gives [] and reports a select; pressing 9 gives
  // [7, 9] and reports a deselect.
  const tick = (contestId: number) => () => {
    const isBack = unticked.includes(contestId);
    setUnticked(isBack ? unticked.filter((id) => id !== contestId) : [...unticked, contestId]);
    if (isBack) {
      reportBundle('T_BUNDLE_CONTEST_SELECT', bundle, {}, { selectedData: { selectedContestId: contestId } });
    } else {
      const selectedData = { deselectedContestId: contestId };
      reportBundle('T_BUNDLE_CONTEST_DESELECT', bundle, {}, { selectedData });
    }
  };
  const tickAll = () => {
    // With even one contest unticked the press ticks everything; only from a full selection does
    // it untick all. Of three contests with one unticked, the first press ticks all three and the
    // second clears them.
    setUnticked(unticked.length ? [] : idsOf(bundledContests));
    // `unticked` is still the value from before the press, as setting state doesn't change this
    // render's constant. The event therefore matches the branch taken above.
    const event = unticked.length ? 'T_BUNDLE_CONTEST_SELECT_ALL' : 'T_BUNDLE_CONTEST_DESELECT_ALL';
    reportBundle(event, bundle);
  };
  const openPrizes = (modalData: ContestRecord) => {
    const modalType = ModalTypes.PrizeStructure;
    const { dispatch } = flow.store;
    dispatch(
      showModalWithQueue({
        modalType,
        priority: ModalPriority.HIGH,
        viewProps: { modalData },
        // The window is taken out of the queue by its type, so this has to be the same `modalType`
        // it was queued with.
        onClose: () => dispatch(removeModalFromQueue(modalType)),
      }),
    );
  };

  // Both providers share the same place but not the actions: `openPrizes` is given to the cards in
  // the list, and the card on top gets none.
  return (
    <>
      {intent ? (
        <ContestPlaceProvider {...place} actions={{}}>
          <View style={styles.intent}>
            <ContestCard contest={intent} />
          </View>
        </ContestPlaceProvider>
      ) : null}
      <BundleOfferBanner offer={offer} />
      <View style={styles.heads}>
        {heads.map(({ id, text }) => (
          <CardText key={id} id={id} weight="medium" size={11} color={colors.textGrayDarker6}>
            {text}
          </CardText>
        ))}
      </View>
      <ContestPlaceProvider {...place} actions={{ openPrizes }}>
        <ScrollView style={styles.list} contentContainerStyle={styles.cards}>
          {bundledContests.map((contest) => {
            const { contestId } = contest;
            const ticking = { isTicked: !unticked.includes(contestId), onTick: tick(contestId) };
            return (
              <View
                key={contestId}
                {...setTestIdPlatform(TestIds.Contests.contestTileOnbundle(contestId))}
                accessible={false}
              >
                <ContestCard contest={contest} mode="bundle" ticking={ticking} />
              </View>
            );
          })}
        </ScrollView>
      </ContestPlaceProvider>
      <BundleOfferFooter
        flow={flow}
        bundle={bundle}
        chosen={bundledContests.filter(({ contestId }) => !unticked.includes(contestId))}
        onSelectAll={tickAll}
      />
    </>
  );
}

/**
 * The list doesn't grow beyond its cards, and it is the part that shrinks when space is short, so
 * that it scrolls while the footer stays in view.
 */
const styles = StyleSheet.create({
  intent: { padding: 10, backgroundColor: colors.bgGrayLighter7 },
  heads: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
    paddingTop: 10,
    backgroundColor: colors.bgGrayLighter7,
  },
  list: { flexGrow: 0, flexShrink: 1, maxHeight: listHeight, backgroundColor: colors.bgGrayLighter7 },
  cards: { gap: 8, padding: 10 },
});
