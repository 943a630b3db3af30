/*
 * Shows the dialog for a won challenge and plays the short gift box opening after a press on its
 * button. The press sets `step` to 1 at once, and two timers then bring step 2 and the hand-over
 * to the caller through onSuccess. The timer handles lie in a ref that serves both as the guard
 * against a second press and as the list that the unmount cleanup clears. That cleanup also
 * requests the new balance, so it is asked for however the dialog ends.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CoinAmount } from '@/components/Commons/CoinAmount';
import { refreshCoins } from '@/core/actions/refreshCoins';
import { getAccountBalance } from '@/core/actions/rootActions';
import { useAppDispatch } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { Buttons } from '@/ui/buttons/Buttons';
import { GenericDialog } from '@/ui/dialogs/GenericDialog';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { ChallengerColors as colors } from '../ChallengerColors';
import { openChallenges } from '../openChallenges';
import { GiftBox } from './GiftBox';

/** As the service pushes it. */
export type ChallengeWinData = {
  /**
   * Only BONUS_CASH is told apart below; a missing currency is shown as rupees, like CASH.
   */
  currency?: 'CASH' | 'BONUS_CASH';
  amount?: number;
  isLastMilestone?: boolean;
  challengeChainId?: number;
  milestoneId?: number;
};

export type ChallengerCongratsModalProps = {
  winData: ChallengeWinData;
  modalVisible?: boolean;
  onSuccess: () => void;
};

const ids = TestIds.CHALLENGER;
/**
 * Both are milliseconds, and OPEN counts from the end of LID: the coins appear 500 ms after the
 * press and the dialog hands over at 1500 ms.
 */
const LID = 500;
const OPEN = 1000;
const BODY = 'You have successfully completed the challenge.\n Amount will be soon credited to your wallet.';

/**
 * Only an undefined amount drops the figure, so an amount of 0 still reads "You Won ₹0".
 */
function WonAmount({ currency, amount }: ChallengeWinData) {
  const text = { weight: 'bold', size: 16, color: colors.warning55 } as const;
  if (currency !== 'BONUS_CASH') {
    return (
      <CardText id={ids.OFFER_WON_POPUP_HEADER} {...text} style={styles.centred}>
        {amount === undefined ? 'You Won' : `You Won ₹${amount}`}
      </CardText>
    );
  }
  return (
    <View {...setTestIdPlatform(ids.OFFER_WON_POPUP_HEADER)} style={styles.coins}>
      <CardText {...text}>You Won</CardText>
      {amount === undefined ? null : <CoinAmount {...text} isWhole amount={amount} />}
    </View>
  );
}

/** Celebrates a won challenge; the button opens the box and leads on. */
export function ChallengerCongratsModal({ winData, onSuccess }: ChallengerCongratsModalProps) {
  const dispatch = useAppDispatch();
  const [step, setStep] = useState<0 | 1 | 2>(0);
  const timers = useRef<ReturnType<typeof setTimeout>[]>([]);
  const { amount, currency, isLastMilestone, challengeChainId, milestoneId } = winData;

  // The empty dependency list ties this to one mount: the load is reported once, and the cleanup
  // uses the currency of the first render even if winData changes later.
  useEffect(() => {
    Taxonomy.queue(TaxonomyEvents.CHALLENGER.T_MILESTONE_SUCCESS_LOAD, {
      challenge_chain_id: challengeChainId,
      milestone_id: milestoneId,
      winning_amount: amount,
      currency,
    });
    // Closed in the middle of it, the dialog leads nowhere; the money has come all the same.
    return () => {
      // Without this, a dialog closed during the opening would still open the challenges and call
      // onSuccess a second time. Clearing a timer that has already fired does nothing.
      for (const timer of timers.current) clearTimeout(timer);
      void dispatch(getAccountBalance());
      if (currency === 'BONUS_CASH') void dispatch(refreshCoins());
    };
  }, []);

  const open = () => {
    // The list is never emptied again, so the button works once per mount; a second press would
    // start another pair of timers.
    if (timers.current.length) return;
    setStep(1);
    timers.current = [
      setTimeout(() => setStep(2), LID),
      setTimeout(() => {
        // A missing isLastMilestone counts as "more to come", in line with the button's title. The
        // challenges open before onSuccess, which may take this dialog away.
        if (!isLastMilestone) openChallenges();
        onSuccess();
      }, LID + OPEN),
    ];
  };
  // Closing also reports onSuccess but skips the challenges; timers still pending are left to the
  // unmount cleanup.
  const close = () => onSuccess();

  return (
    <GenericDialog
      modalVisible
      isModalBody={false}
      isFooter={false}
      closeIcon="close"
      closeIconColor={colors.dark450}
      closeIconSize={20}
      closeStyle={styles.close}
      closeIconTestId={ids.OFFER_WON_POPUP_CLOSE}
      modalTestId={ids.OFFER_WON_POPUP}
      onClose={close}
      onBackDropClick={close}
      onPressFirstBtn={close}
    >
      <View style={styles.body}>
        <View {...setTestIdPlatform(ids.OFFER_WON_POPUP_IMAGE)}>
          <GiftBox step={step} />
        </View>
        <WonAmount amount={amount} currency={currency} />
        <CardText id={ids.OFFER_WON_POPUP_BODY} size={13} color={colors.dark450} style={styles.centred}>
          {BODY}
        </CardText>
        <Buttons
          {...setTestIdPlatform(ids.OFFER_WON_POPUP_CTA)}
          btnType="primary"
          btnSize="large"
          btnStyle="rounded"
          fontWeight="bold"
          title={isLastMilestone ? 'Continue playing' : 'View next challenge'}
          onPress={open}
        />
      </View>
    </GenericDialog>
  );
}

const styles = StyleSheet.create({
  close: { position: 'absolute', zIndex: 1, top: 14, right: 14 },
  body: { gap: 12, padding: 20 },
  centred: { textAlign: 'center', lineHeight: 20 },
  coins: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
});
