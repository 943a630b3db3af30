import { Dimensions } from 'react-native';

const { width, height } = Dimensions.get('window');

/** Shares of the window as it was when the client started. */
export const ofWidth = (share: number) => width * share;
export const ofHeight = (share: number) => height * share;
