import { StyleSheet } from 'react-native';

/** Over the whole of its place: a phone would take the place's padding from whatever is measured in per cent. */
export const fill = StyleSheet.absoluteFill;
