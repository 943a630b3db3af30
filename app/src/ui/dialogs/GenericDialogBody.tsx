/*
 * Stacks an image, a title and a text, centred, and leaves out each one that is missing or empty.
 */
import { Image, type ImageProps } from 'expo-image';
import {
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { Title } from '@/ui/text/Title';
import { base, spacing } from '@/ui/theme/DesignTokens';
import { spacingX } from '@/ui/theme/spacingScales';

export type GenericDialogBodyProps = {
  BodyImgUrl?: ImageProps['source'];
  /**
   * Has to give the image its size, as none is set here; the picture is then fitted into that box
   * whole, without cropping.
   */
  BodyImgStyle?: StyleProp<ImageStyle>;
  BodyTitle?: string;
  /**
   * Comes after the centring and the margin, so it can replace both.
   */
  BodyTitleStyle?: StyleProp<TextStyle>;
  BodyText?: string;
  BodyTextStyle?: StyleProp<TextStyle>;
  modalBodyStyleProps?: StyleProp<ViewStyle>;
  bodyImgTestId?: string;
  bodyTitleTestId?: string;
  bodyTextTestId?: string;
};

/**
 * The sheet passes the footer's properties along as well; what isn't named here is ignored.
 */
export function GenericDialogBody({
  BodyImgUrl,
  BodyImgStyle,
  BodyTitle,
  BodyTitleStyle,
  BodyText,
  BodyTextStyle,
  modalBodyStyleProps,
  bodyImgTestId,
  bodyTitleTestId,
  bodyTextTestId,
}: GenericDialogBodyProps) {
  // Just a string source can serve as a label. A bundled image is a number and a source object is
  // no text, so these get undefined.
  const imageLabel = typeof BodyImgUrl === 'string' ? BodyImgUrl : undefined;
  return (
    <View style={[styles.body, modalBodyStyleProps]}>
      {BodyImgUrl ? (
        <Image
          {...setTestIdPlatform(bodyImgTestId, imageLabel)}
          source={BodyImgUrl}
          contentFit="contain"
          style={BodyImgStyle}
        />
      ) : null}
      {BodyTitle ? (
        <Title
          {...setTestIdPlatform(bodyTitleTestId, BodyTitle)}
          title={BodyTitle}
          textType="title16"
          weight="bold"
          color={base.dark200}
          styleProps={[styles.text, spacing.mbh.x2, BodyTitleStyle]}
        />
      ) : null}
      {BodyText ? (
        <Title
          {...setTestIdPlatform(bodyTextTestId, BodyText)}
          title={BodyText}
          textType="title12"
          color={base.dark450}
          styleProps={[styles.text, BodyTextStyle]}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', padding: spacingX.x6.key },
  text: { textAlign: 'center' },
});
