/*
 * Draws the picture side of a card: the body image stretched over the whole area, with the logo on
 * top of it at the left edge. Either image may be missing, but the outer view keeps the template's
 * size, so the texts beside it don't move.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import type { NicZoneItem } from '@/core/notifier/zoneTypes';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import type { Template } from './templates';

type ZonePictureProps = { item: NicZoneItem; template: Template };

export function ZonePicture({ item: { bodyimage, logoimage }, template }: ZonePictureProps) {
  // The logo comes second so that it is painted over the body image. It is fitted whole into its
  // box and held to the left, while the body image may be distorted.
  return (
    <View style={template.picture}>
      {bodyimage ? (
        <View {...setTestIdPlatform('body_image', bodyimage)} style={StyleSheet.absoluteFill}>
          <Image source={{ uri: bodyimage }} contentFit="fill" style={StyleSheet.absoluteFill} />
        </View>
      ) : null}
      {logoimage ? (
        <View {...setTestIdPlatform('logo_image', logoimage)} style={[styles.logo, template.logo]}>
          <Image
            source={{ uri: logoimage }}
            contentFit="contain"
            contentPosition="left"
            style={StyleSheet.absoluteFill}
          />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ logo: { position: 'absolute', left: 0 } });
