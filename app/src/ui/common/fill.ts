import { StyleSheet } from 'react-native';

/** Covers the whole parent. No size in per cent here: a phone would subtract the parent's padding from it. */
export const fill = StyleSheet.absoluteFill;
