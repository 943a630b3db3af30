import { Platform } from 'react-native';

/** Part of every `Animated` movement: it holds up no other work, and a phone moves it without the script. */
export const motion = { isInteraction: false, useNativeDriver: Platform.OS !== 'web' };
