import { Platform } from 'react-native';

export const profileBtn = (id = '') => `${id}-btn`;
export const profileIcon = (id = '') => `${id}-icon`;
export const profiletext = (id = '') => `${id}-text`;
export const profileImg = (id = '') => `${id}-image`;
export const halvoroSwitchBtn = () => profileBtn('halvoro');

/** Android's automation reads the label, so there it is always the id. */
export const setTestIdPlatform = (id = '', label = '') => ({
  accessible: true,
  accessibilityLabel: (Platform.OS === 'ios' && label) || id,
  testID: id,
});
