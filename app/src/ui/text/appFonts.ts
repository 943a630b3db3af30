/** Every font family that the tokens name, with its file. */
export const appFonts: Record<string, number> = {
  'Roboto-Regular': require('@assets/fonts/Roboto-Regular.ttf'),
  'Roboto-Medium': require('@assets/fonts/Roboto-Medium.ttf'),
  'Roboto-Bold': require('@assets/fonts/Roboto-Bold.ttf'),
  'Roboto-Italic': require('@assets/fonts/Roboto-Italic.ttf'),
  'Roboto-BoldItalic': require('@assets/fonts/Roboto-BoldItalic.ttf'),
  'RobotoCondensed-Regular': require('@assets/fonts/RobotoCondensed-Regular.ttf'),
  'RobotoCondensed-Bold': require('@assets/fonts/RobotoCondensed-Bold.ttf'),
};
