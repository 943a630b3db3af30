/*
 * Draws a bordered frame around its children; a caption, if there is one, lies on a patch with its
 * own background that covers the border behind it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

/**
 * These two numbers place the caption: the patch moves up by -14 - 18 / 2 = -23, which brings the
 * middle of a single line about onto the border. A change to either moves it along.
 */
const LINE = 18;
const PADDING = 14;

/** A frame with its caption on the upper border. */
export const CaptionBox = ({ caption, children }: { caption?: string; children: ReactNode }) => (
  <View style={styles.box}>
    {caption ? (
      <View style={styles.patch}>
        <CardText weight="bold" size={13} color={colors.textGrayDarker8} style={styles.caption}>
          {caption}
        </CardText>
      </View>
    ) : null}
    {children}
  </View>
);

const styles = StyleSheet.create({
  box: {
    gap: 10,
    padding: PADDING,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.borderGrayLighter5,
  },
  patch: {
    alignSelf: 'center',
    marginTop: -PADDING - LINE / 2,
    paddingHorizontal: 8,
    backgroundColor: colors.bgWhite,
  },
  caption: { lineHeight: LINE, textAlign: 'center' },
});
