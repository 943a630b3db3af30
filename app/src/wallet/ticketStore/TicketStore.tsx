/*
 * Shows the passes on sale in a swiper and connects them to buying, terms and analytics.
 * `usePassesOnSale` supplies the list, and a `PassDesk` made once per mount handles purchases and
 * can ask for a reload. Effects keyed on focus bring a linked pass into view, resume a purchase
 * after cash was added, or refresh the list when the user returns. Loading, failure and an empty
 * list each have their own view.
 */
import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { showModalWithQueue } from '@/core/actions/modalQueueActions';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { Asking } from '@/ui/common/Asking';
import { ScreenError } from '@/ui/common/ScreenError';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { NoPassAvailable } from '@/web/pages/tickets/NoPassAvailable';
import type { OfferedPass } from './offeredPass';
import { PassDesk } from './PassDesk';
import { PassSwiper } from './PassSwiper';
import { passDialogs } from './passDialogs';
import { TicketPassCard } from './TicketPassCard';
import { usePassesOnSale } from './usePassesOnSale';

/** What the promotions page was opened with. */
type Wish = { ticketId?: number | string; loadPromotionsView?: boolean };

const { TICKET_STORE, TICKET_PASS } = TaxonomyEvents;
/** The user sees the first pass before the asked one slides in. */
const SLIDE_DELAY = 1500;

/** Passes on sale, one card at a time. */
export function TicketStore() {
  const store = useAppStore();
  const { key, params } = useRoute();
  const isFocused = useIsFocused();
  const { passes, startIndex, isLoading, showing, failure, load } = usePassesOnSale();
  // Stays null until adding cash is complete, so a purchase in progress doesn't set off the effect
  // below too early.
  const waiting = useAppSelector(({ ticketStore }) =>
    ticketStore.addCashComplete ? ticketStore.inProgressTicketId : null,
  );
  const scrollTo = useRef<((index: number) => void) | null>(null);

  // The desk outlives the render that made it and would otherwise keep that render's list. The
  // layout effect updates this ref before ordinary effects run, so `desk.goOn` finds the current
  // passes.
  const latest = useRef(passes);
  useLayoutEffect(() => {
    latest.current = passes;
  });
  const [isBusy, setBusy] = useState(false);
  // The initializer runs once, so re-renders keep the same desk and whatever it holds.
  const [desk] = useState(
    () =>
      new PassDesk({
        store,
        dialogs: passDialogs(store.dispatch),
        passes: () => latest.current,
        isInFront: () => NavigationService.isInFront(key),
        showBusy: setBusy,
        reload: (passId) => void load(passId),
      }),
  );

  const { ticketId, loadPromotionsView } = (params as { data?: Wish | null } | undefined)?.data ?? {};
  // When the promotions view is asked for, the ticket id is ignored and the page acts as if opened
  // without a link.
  const linked = loadPromotionsView ? undefined : ticketId;

  useEffect(() => {
    void load();
    Taxonomy.queue(TICKET_STORE.T_TICKET_STORE_OPENED);
    Taxonomy.queue(TICKET_PASS.T_TICKET_PURCHASE_PASS_INITIATOR);
  }, []);

  // A link names a pass, which comes into view once the list is there. By then the page has forgotten the link.
  const wanted = useRef<Wish['ticketId']>(undefined);
  useEffect(() => {
    // Keeps the earlier wish when the link disappears from the params before the slide could be
    // shown.
    wanted.current = linked ?? wanted.current;
    // While loading, the swiper isn't mounted and there is nothing to scroll.
    if (isLoading || !isFocused || wanted.current === undefined) return;
    const timer = setTimeout(() => {
      // Ids are compared as text because a link may carry '12' where the pass has 12. A pass not
      // on the list gives -1, which the swiper ignores.
      scrollTo.current?.(passes.findIndex(({ id }) => String(id) === String(wanted.current)));
      wanted.current = undefined;
    }, SLIDE_DELAY);
    // Losing focus or a new load within the delay cancels the slide. `wanted` is still set then,
    // so the next run starts the delay again.
    return () => clearTimeout(timer);
  }, [isLoading, isFocused, linked]);

  const wasAway = useRef(false);
  // An effect event reads the current `waiting` and `linked` without making `linked` a trigger.
  const comeBack = useEffectEvent(() => {
    // Resuming a purchase comes before refreshing. On the first focus `wasAway` is false, so the
    // load on mount isn't doubled.
    if (waiting !== null) desk.goOn(waiting);
    else if (wasAway.current && linked === undefined) void load();
    wasAway.current = false;
  });
  useEffect(() => {
    if (isFocused) comeBack();
    else wasAway.current = true;
  }, [isFocused, waiting]);

  // Sends the whole list with the id, so the event carries the pass together with its
  // surroundings.
  const report = (event: Parameters<typeof Taxonomy.queue>[0], { id }: OfferedPass) =>
    Taxonomy.queue(event, { passes, id });

  const openTerms = (pass: OfferedPass) => {
    report(TICKET_STORE.T_TICKET_STORE_CLICKED_ON_TNC, pass);
    store.dispatch(
      showModalWithQueue({
        modalType: ModalTypes.WebViewDialog,
        priority: ModalPriority.HIGH,
        viewProps: { url: pass.tncLink },
      }),
    );
  };

  if (isLoading) {
    return (
      <View style={[styles.store, styles.centred]}>
        <ActivityIndicator size="large" color={colors.ActivityIndicatorcolor} />
      </View>
    );
  }
  // A failure takes over the page only when there are no passes; with a list at hand the list
  // stays.
  if (!passes.length && failure) return <ScreenError errorMessage={failure} onPress={() => void load()} />;
  if (!passes.length) {
    return (
      <View style={styles.store}>
        <NoPassAvailable title="No Pass Available">
          <CardText size={13} color={colors.textGrayDarker4}>
            {' Stay Tuned. '}
          </CardText>
        </NoPassAvailable>
      </View>
    );
  }
  // A changed `showing` remounts the swiper through its key, which is what makes a new
  // `startIndex` count.
  return (
    <View style={styles.store}>
      <ScrollView>
        <PassSwiper
          key={showing}
          ref={scrollTo}
          count={passes.length}
          startIndex={startIndex}
          onShow={(index) =>
            passes[index] && report(TICKET_STORE.T_TICKET_STORE_PASSSES_NAVIGATED, passes[index])
          }
          renderSlide={(index) => (
            <TicketPassCard
              data={passes[index]}
              validatePass={desk.buy}
              openTnCLink={openTerms}
              onCheckValidityShown={(pass) =>
                report(TICKET_STORE.T_TICKET_STORE_CLICKED_ON_CHECK_VALIDITY, pass)
              }
            />
          )}
        />
      </ScrollView>
      {isBusy ? <Asking /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  store: { flex: 1, backgroundColor: '#e2e2e3' },
  centred: { alignItems: 'center', justifyContent: 'center' },
});
