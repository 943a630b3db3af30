import { StyleSheet, Text, View } from 'react-native';
import type { NicZoneItem } from '@/core/notifier/zoneTypes';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { cardTextScale } from '@/ui/text/cardTextScale';
import { colors } from '@/ui/theme/LegacyTheme';
import type { Template } from './templates';

type ZoneTextsProps = { item: NicZoneItem; template: Template };

export function ZoneTexts({ item, template }: ZoneTextsProps) {
  const { headertext = '', mainBodytext = '', bottomtext } = item;
  return (
    <View style={template.isInOneRow ? styles.beside : undefined}>
      <Text
        maxFontSizeMultiplier={cardTextScale}
        {...setTestIdPlatform('header_text', headertext)}
        numberOfLines={1}
        style={styles.title}
      >
        {headertext}
      </Text>
      <Text
        maxFontSizeMultiplier={cardTextScale}
        {...setTestIdPlatform('body_text', mainBodytext)}
        numberOfLines={template.bodyLines}
        style={[styles.body, { height: template.bodyHeight }]}
      >
        {mainBodytext}
      </Text>
      {bottomtext ? (
        <Text
          maxFontSizeMultiplier={cardTextScale}
          {...setTestIdPlatform('bottom_text', bottomtext)}
          numberOfLines={1}
          style={styles.bottom}
        >
          {bottomtext}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  beside: { flex: 1 },
  title: { color: colors.textBlack, fontSize: 12.5, lineHeight: 16, fontWeight: 'bold' },
  body: { color: colors.textBlack, fontSize: 10, lineHeight: 12 },
  bottom: { marginTop: 2, color: '#ea110a', fontSize: 9, lineHeight: 11 },
});
