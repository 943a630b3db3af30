/*
 * The common look of the wallet's pockets: title and message on the left, then an optional icon,
 * the amount and an arrow. It holds no state and knows no destination; the pockets that use it
 * hand in the texts, the test ids and both press handlers. The card and the arrow inside it are
 * separate touchables, so a press on the arrow runs onArrow without onPress.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIds';
import { Title } from '@/ui/text/Title';
import { base } from '@/ui/theme/DesignTokens';

type Props = {
  title: string;
  message: string;
  /**
   * Ready to show: nothing is formatted here. Sums of money come as finished text, coins as a
   * plain number, and a dash stands for what isn't known.
   */
  amount: string | number;
  /** Before the amount. */
  icon?: ReactNode;
  /**
   * Required in full, since each pocket has to be told apart from the others in tests.
   */
  ids: { section: string; title: string; message: string; amount: string; arrow: string };
  /** The card reports the press; its arrow only leads on. */
  onPress: () => void;
  onArrow: () => void;
};

/** One pocket of the wallet, and the way to its page. */
export const WalletSection = ({ title, message, amount, icon, ids, onPress, onArrow }: Props) => (
  <TouchableOpacity
    {...setTestIdPlatform(ids.section)}
    accessible={false}
    activeOpacity={0.7}
    onPress={onPress}
    style={styles.card}
  >
    <View style={styles.texts}>
      <Title
        {...setTestIdPlatform(ids.title, title)}
        title={title}
        textType="title14"
        weight="bold"
        color={base.dark200}
      />
      <Title
        {...setTestIdPlatform(ids.message, message)}
        title={message}
        textType="title11"
        color={base.dark450}
      />
    </View>
    {icon}
    <Title
      {...setTestIdPlatform(ids.amount, `${amount}`)}
      title={amount}
      textType="title16"
      weight="bold"
      color={base.dark200}
    />
    <TouchableOpacity {...setTestIdPlatform(ids.arrow, title)} role="button" hitSlop={12} onPress={onArrow}>
      <Icon name="chevron-forward" size={18} color={base.dark450} />
    </TouchableOpacity>
  </TouchableOpacity>
);

/**
 * The texts take all the width that is left, which keeps the icon, the amount and the arrow
 * together at the right edge.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    padding: 16,
    borderRadius: 10,
    backgroundColor: base.light0,
  },
  texts: { flex: 1, gap: 3 },
});
