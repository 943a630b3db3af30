import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, TouchableOpacity } from 'react-native';
import { colors } from '@/ui/theme/LegacyTheme';
import { windowSize } from '@/ui/theme/windowSize';

/** A slow line may bring neither the picture nor an error. */
const PATIENCE = 8000;

/** What the picture says, for who can't see it. */
const SPOKEN =
  "Host a contest and earn. Name your price, invite your friends, earn with every team. Let's go";

type WelcomeBannerProps = {
  url: string;
  onOpen: () => void;
  /** Nobody could host or join behind a picture that doesn't come. */
  onMissing: () => void;
};

/** Tells a user who has never hosted for money what it is about. A tap leads on. */
export function WelcomeBanner({ url, onOpen, onMissing }: WelcomeBannerProps) {
  const [isLoaded, setLoaded] = useState(false);
  useEffect(() => {
    if (isLoaded) return;
    const timer = setTimeout(onMissing, PATIENCE);
    return () => clearTimeout(timer);
  }, [isLoaded]);
  return (
    <TouchableOpacity
      accessibilityLabel={SPOKEN}
      role="button"
      activeOpacity={0.9}
      disabled={!isLoaded}
      onPress={onOpen}
      style={styles.area}
    >
      <Image
        testID="value-proposition-img"
        source={{ uri: url }}
        contentFit="contain"
        cachePolicy="memory-disk"
        onLoad={() => setLoaded(true)}
        onError={onMissing}
        style={styles.picture}
      />
      {isLoaded ? null : (
        <ActivityIndicator size="large" color={colors.ActivityIndicatorcolor} style={styles.spinner} />
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  // The system's bars leave it less on some phones.
  picture: { width: windowSize.width - 30, height: windowSize.height - 140, flexShrink: 1 },
  spinner: { position: 'absolute' },
});
