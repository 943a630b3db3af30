/*
 * Sets the product logo at the left and, at the right, either the event's picture or the badge
 * with the number of users. `t20Icon` decides: a non-empty address shows the picture; null,
 * undefined or an empty one shows the badge.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import type { AuthStackScreenProps } from '../AuthStackScreenProps';
import { Icon } from '../art/Icon';
import { LoginColors } from '../theme/LoginColors';
import { setTestIdPlatform } from '../theme/setTestIdPlatform';
import { ProductLogo } from './ProductLogo';

const REGISTERED = '1Cr. Registered ';

type Props = { screenProps: Pick<AuthStackScreenProps, 'vpxLogoUrl' | 't20Icon'> };

/**
 * `vpxLogoUrl` needs no check here, because `ProductLogo` draws its own logo when the address is
 * missing or doesn't load.
 */
export function LoginHeader({ screenProps: { vpxLogoUrl, t20Icon } }: Props) {
  return (
    <View style={styles.row}>
      <View {...setTestIdPlatform('vpx-logo', 'Lumbrel')}>
        <ProductLogo uri={vpxLogoUrl} width={142} height={34} />
      </View>
      {t20Icon ? (
        <View {...setTestIdPlatform('t-20-icon')}>
          <Image source={{ uri: t20Icon }} style={styles.event} contentFit="contain" />
        </View>
      ) : (
        <View style={styles.badge} {...setTestIdPlatform('registered-users-icon', REGISTERED)}>
          <Icon name="user" size={14} color={LoginColors.textYellow} />
          <Text style={styles.badgeText}>{REGISTERED}</Text>
        </View>
      )}
    </View>
  );
}

/**
 * The fixed height of 44 holds the logo (34), the picture (40) and the badge (28), so the form
 * below doesn't move with the choice.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 44 },
  event: { width: 64, height: 40 },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingLeft: 10,
    paddingRight: 8,
    height: 28,
    borderRadius: 14,
    backgroundColor: 'rgba(0,0,0,0.35)',
  },
  badgeText: { color: LoginColors.textWhite, fontSize: 12, fontWeight: '600' },
});
