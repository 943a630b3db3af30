/*
 * Works out from the store whether the rummy app is on offer and handles a tap on its button. With
 * 'atOnce' the tap leaves straight away, while the other two offers first put a modal into the
 * queue. A tap is reported at its start, and the end is reported on leaving, confirming or
 * closing, with the offer that was valid then.
 */
import { StyleSheet, View } from 'react-native';
import { TaxonomyJourneys } from '@/analytics-events/journeys';
import { removeModalFromQueue, showModalWithQueue } from '@/core/actions/modalQueueActions';
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { Screen } from '@/core/constants/Screen';
import { avoidMultipleClicks } from '@/core/helpers/MultipleClicksHandler';
import { isAndroid } from '@/core/platformName';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { DeepLinkManager } from '@/shell/services/deeplinks/DeepLinkManager';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { switchOffer } from './switchOffer';

const { SWITCH_APP } = TaxonomyEvents;

/**
 * `ask` takes this text or the one below. The lines serve as React keys, so they must differ
 * within one modal.
 */
const question = {
  header: 'Switch To Tavrelo',
  confirmText: 'Proceed',
  lines: [
    'Great! Enjoy the best rummy experience online.',
    'You can use your current cash balance to play cash Rummy games',
  ],
};
const download = {
  header: 'Download Tavrelo',
  confirmText: 'Download',
  lines: [
    'Due to some technical difficulty, the switch functionality is unavailable. ',
    'To continue playing Rummy games download our all new Tavrelo App.',
  ],
};

/** The host takes a moment to bring up the other app. */
const once = avoidMultipleClicks((act: () => void) => act());

/**
 * The selector yields a plain string or null, so a change of route or attributes that leaves the
 * offer as it was causes no render. Off Android the library counts as present.
 */
const useSwitchOffer = () =>
  useAppSelector(({ root, allHMSData }) =>
    switchOffer({
      appFlavor: root.configData.appFlavor,
      currentRoute: root.nav.currentRoute,
      attributes: allHMSData.attributes,
      isLibraryThere: !isAndroid() || !!root.isTQSOFileLoaded,
    }),
  );

/** The header has the switch over the lobby only. */
export function useHeaderSwitch() {
  const isInLobby = useAppSelector(({ root }) => root.nav.currentRoute === Screen.MATCH_CENTER);
  // switchOffer also allows the More screen, and inside the rummy app any route; this narrows both
  // to the lobby.
  return !!useSwitchOffer() && isInLobby && !isPlaystoreBuild;
}

/** Whether this user can go over to the rummy app, and the way there. */
export function useRummySwitch(isInMenu: boolean) {
  const dispatch = useAppDispatch();
  const offer = useSwitchOffer();

  const reportPress = () =>
    Taxonomy.queue(
      isInMenu
        ? SWITCH_APP.T_SWITCH_TO_TQ_FROM_MORE_MENU_INITIATOR
        : SWITCH_APP.T_SWITCH_TO_TQ_FROM_LOBBY_INITIATOR,
    );
  // modalClose is true when the modal's onClose reports, and undefined when the user went on.
  const reportEnd = (modalClose?: true) =>
    Taxonomy.queue(SWITCH_APP.T_SWITCH_TO_TQ_SUCCESS, {
      confirmBeforeSwitch: offer === 'afterQuestion',
      downloadOnSwitch: offer === 'download',
      modalClose,
    });
  const leave = () => {
    // Queued before the host is asked to bring up the other app.
    reportEnd();
    DeepLinkManager.switchToTQApp(Taxonomy.getJourneyDetails(TaxonomyJourneys.SWITCH_APPS));
  };

  // The first line is bold for the question but not for the download text.
  const ask = ({ header, confirmText, lines }: typeof question, confirm: () => void) =>
    dispatch(
      showModalWithQueue({
        modalType: ModalTypes.UIModal,
        priority: ModalPriority.HIGH,
        onClose: () => reportEnd(true),
        viewProps: {
          modalData: {
            header,
            confirmText,
            confirmCallback() {
              // The modal leaves the queue before `confirm` runs, so it is not still waiting there
              // when the user comes back from the other app.
              dispatch(removeModalFromQueue(ModalTypes.UIModal));
              confirm();
            },
          },
          closeIcon: true,
          cancelButton: false,
          children: (
            <View style={styles.lines}>
              {lines.map((line, at) => (
                <CardText
                  key={line}
                  grows
                  size={14}
                  weight={offer === 'afterQuestion' && at === 0 ? 'bold' : 'regular'}
                  color={colors.textGrayDarker7}
                  style={styles.line}
                >
                  {line}
                </CardText>
              ))}
            </View>
          ),
        },
      }),
    );

  // The offer has one value, so at most one branch runs. 'atOnce' queues one press and one end.
  const press = () => {
    reportPress();
    if (offer === 'atOnce') leave();
    if (offer === 'download') ask(download, reportEnd);
    if (offer === 'afterQuestion') {
      // The answer counts as a press of its own.
      ask(question, () => {
        // A confirmed question thus queues two presses and one end, while a dismissed one queues
        // one press and an end with modalClose.
        reportPress();
        leave();
      });
    }
  };
  // `once` is made at module level, so the header pill and the menu row share one guard that
  // outlives re-renders. The modal's confirm button does not pass through it.
  return { isOffered: !!offer, press: () => once(press) };
}

const styles = StyleSheet.create({
  lines: { gap: 14, paddingVertical: 8 },
  line: { textAlign: 'center', lineHeight: 21 },
});
