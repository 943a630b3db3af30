import { View } from 'react-native';
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { CtaButton } from '@/ui/buttons/CtaButton';
import { HeaderBalanceButton } from './HeaderBalanceButton';
import { headerWalletStyles as styles } from './headerWalletStyles';
import { useAddCash } from './useAddCash';
import { useBalance } from './useBalance';
import { useCoinsIntro } from './useCoinsIntro';
import { useCurrencyNotice } from './useCurrencyNotice';
import { useFirstCoins } from './useFirstCoins';

type AddCashBtnProps = {
  /** The balance in the header instead of the green button. */
  header?: boolean;
  /** Runs once cash has been added. */
  callback?: () => void;
  /** Closes the dialog that holds the button. */
  closeAddCashModal?: () => void;
  btnTxt?: string;
  fontSize?: number;
  testID?: string;
};

/**
 * The way to add cash. While it is mounted it also keeps the balance and the coins up to date; in the store
 * flavour that is all it does.
 */
export function AddCashBtn({
  header,
  callback,
  closeAddCashModal,
  btnTxt,
  fontSize,
  testID,
}: AddCashBtnProps) {
  const { isKnown, markKnown } = useBalance(callback);
  const addCash = useAddCash({ callback, closeAddCashModal });
  useFirstCoins(markKnown);
  useCurrencyNotice();
  useCoinsIntro();

  if (isPlaystoreBuild) return null;
  if (!header) {
    return (
      <CtaButton
        type="greenBtn"
        text={btnTxt || 'Proceed to Add Cash'}
        fontSize={fontSize}
        testID={testID}
        onPress={addCash}
      />
    );
  }
  return (
    <View style={[styles.addCashContainer, !isKnown && styles.addCashContainerDisabled]}>
      <HeaderBalanceButton onCashButtonPress={addCash} />
    </View>
  );
}
