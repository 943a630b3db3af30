/*
 * Slides a panel of leaderboard cards in over a darkened screen, driven by the store's
 * `lbCardsVisible`. While that flag is set, the headers' bubbles wait and Android's back button
 * closes the panel. The ways out here all dispatch the same hide action, and the views stay drawn
 * until their animations have run out. Opening a card hides the panel first, then reports the
 * press and navigates.
 */
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { ActivityIndicator, Animated, BackHandler, Pressable, ScrollView, StyleSheet } from 'react-native';
import { ActionTypes } from '@/core/actions/ActionTypes';
import { showGenericError } from '@/core/actions/errorActions';
import { LegacyEnums } from '@/core/constants/LegacyEnums';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { navigateToLeaderboardPage } from '@/shell/services/deeplinks/leaderboardTargets';
import { BottomInset } from '@/ui/common/BottomInset';
import { motion } from '@/ui/common/motion';
import { colors } from '@/ui/theme/LegacyTheme';
import { windowSize } from '@/ui/theme/windowSize';
import { raiseBubble } from '@/ui/toast/bubbles';
import { LBCardView } from './LBCardView';
import { useLBCards } from './useLBCards';

const { BONANZA, BTE_LEADERBOARD } = TaxonomyEvents;
const FROM_CARD = 'lobby_leaderboard_card';
const SLIDE = 800;
const FADE = 600;

/** From 0, hidden, to 1, shown. Once it is hidden it takes no room. */
function useShare(isShown: boolean, duration: number) {
  // Made once by the initialiser and kept, as a new value on a later render would lose the
  // position reached.
  const [share] = useState(() => new Animated.Value(0));
  const [isDrawn, setDrawn] = useState(false);
  // Set while rendering, so that the view is already there when the effect starts its animation.
  // The test of `isDrawn` keeps this from repeating.
  if (isShown && !isDrawn) setDrawn(true);
  useEffect(() => {
    const move = Animated.timing(share, { toValue: isShown ? 1 : 0, duration, ...motion });
    move.start(({ finished }) => {
      // When it is shown again midway, the cleanup stops the move, `finished` is false and the
      // view stays; the next move goes on from the share reached, say 0.4.
      if (finished && !isShown) setDrawn(false);
    });
    return () => move.stop();
  }, [isShown, share, duration]);
  return { share, isDrawn };
}

/** The leaderboards of the lobby's sport, which slide in over whatever is shown. */
export function LBCardsModal() {
  const isOpen = useAppSelector(({ root }) => root.lbCardsVisible);
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const hide = () => dispatch({ type: ActionTypes.HIDE_LEADERBOARD_LOBBY_CARDS });
  // If the cards can't be had, the panel closes instead of standing empty, and the reason goes to
  // a toast.
  const { cards, isWaiting } = useLBCards(isOpen, (reason) => {
    hide();
    dispatch(showGenericError(reason, LegacyEnums.ERROR_TYPE.TOAST));
  });
  const backdrop = useShare(isOpen, FADE);
  const panel = useShare(isOpen, SLIDE);
  const list = useRef<ScrollView>(null);

  // The headers' bubbles lie over everything: they wait.
  useLayoutEffect(() => {
    // What `raiseBubble` returns becomes the effect's cleanup, which runs on closing or
    // unmounting.
    if (isOpen) return raiseBubble();
  }, [isOpen]);

  useEffect(() => {
    if (!isOpen) return;
    // A list reopened before it had slid out is still mounted and would keep its old place.
    list.current?.scrollTo({ y: 0, animated: false });
    const key = BackHandler.addEventListener('hardwareBackPress', () => {
      hide();
      // True stops the press here; otherwise handlers registered earlier would get it too and
      // could leave the screen below.
      return true;
    });
    return () => key.remove();
  }, [isOpen]);

  const open = (lbId: number | undefined, seriesId: number | undefined, isButton: boolean) => {
    // The cards can still be touched while they slide out. The flag is read from the store because
    // `isOpen` is only as fresh as the last render, so a second press does nothing once the flag
    // is cleared.
    if (!getState().root.lbCardsVisible) return;
    hide();
    Taxonomy.queue(
      isButton ? BONANZA.T_CLICK_ON_LEADERBOARD_CARD_KNOW_MORE_CTA : BONANZA.T_CLICK_ON_LEADERBOARD_CARD,
      { lbId, seriesId },
    );
    // A series goes before a single leaderboard and is opened by its id alone; a `seriesId` of 0
    // counts as none.
    if (seriesId) {
      Taxonomy.queue(BTE_LEADERBOARD.T_BTE_SERIES_LEADERBOARD_INIT, { journeyInitiator: 'bte_badge' });
      navigateToLeaderboardPage({ seriesId });
      return;
    }
    Taxonomy.queue(BONANZA.T_LEADERBOARD_PAGE_INITIATOR, { initPoint: FROM_CARD });
    navigateToLeaderboardPage({ initPoint: FROM_CARD, lbId, sportsType: getState().match.sportsType });
  };

  // In a window 400 wide, a share of 0 puts the panel at 400, just past the right edge, 0.5 at 200
  // and 1 in place.
  const translateX = panel.share.interpolate({ inputRange: [0, 1], outputRange: [windowSize.width, 0] });
  return (
    <>
      {backdrop.isDrawn ? <Animated.View style={[styles.backdrop, { opacity: backdrop.share }]} /> : null}
      {panel.isDrawn ? (
        <Animated.View style={[styles.panel, { transform: [{ translateX }] }]}>
          <Pressable aria-label="Close" onPress={hide} style={StyleSheet.absoluteFill} />
          {isWaiting ? <ActivityIndicator size="large" color={colors.textWhite} style={styles.wait} /> : null}
          <ScrollView ref={list} showsVerticalScrollIndicator={false} style={styles.list}>
            {cards.map((card) => {
              // Either id may be missing, so the key joins both: series 7 alone gives "7-".
              const { lbId, seriesId } = card.leaderboardDataDO;
              return (
                <Pressable key={`${seriesId ?? ''}-${lbId ?? ''}`} accessible={false} onPress={hide}>
                  <LBCardView card={card} onOpen={(isButton) => open(lbId, seriesId, isButton)} />
                </Pressable>
              );
            })}
            <BottomInset />
          </ScrollView>
        </Animated.View>
      ) : null}
    </>
  );
}

/**
 * The backdrop takes no touches; those beside the cards go to the panel's closing pressable, which
 * fills the same room.
 */
const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.8)', pointerEvents: 'none' },
  panel: StyleSheet.absoluteFill,
  wait: { position: 'absolute', top: '27%', alignSelf: 'center' },
  list: {
    position: 'absolute',
    top: '27%',
    left: 0,
    right: 0,
    maxHeight: '70%',
  },
});
