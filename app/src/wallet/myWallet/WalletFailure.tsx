/*
 * A notice that the last load failed, with a button to try again that gives way to a spinner while
 * the answer is awaited. The screen keeps it mounted during a retry, because useWallet changes its
 * failure state only once the answer is there.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Buttons } from '@/ui/buttons/Buttons';
import { useNewSession } from '@/ui/common/appCover';
import { Title } from '@/ui/text/Title';
import { base } from '@/ui/theme/DesignTokens';

type Props = { isAsking: boolean; onRetry: () => void };

const TEXT = 'Your latest balance could not be loaded.';

/** Under the sums that were known before; a toast has said why. */
export function WalletFailure({ isAsking, onRetry }: Props) {
  // The button isn't the only way to a retry: this hook gets the same function, and only as long
  // as the notice is mounted.
  useNewSession(onRetry);
  return (
    <View style={styles.card}>
      <Title title={TEXT} textType="title12" color={base.dark200} styleProps={styles.text} />
      {isAsking ? (
        <ActivityIndicator color={base.dark450} style={styles.action} />
      ) : (
        <Buttons
          btnType="borderPrimary"
          btnStyle="rounded"
          btnSize="small"
          fontWeight="bold"
          title="Try Again"
          styleProps={styles.action}
          onPress={onRetry}
        />
      )}
    </View>
  );
}

/**
 * The spinner and the button share the size in `action`, so the text beside them doesn't move when
 * one replaces the other.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 10,
    backgroundColor: base.yellow920,
  },
  text: { flex: 1 },
  action: { width: 96, height: 32 },
});
