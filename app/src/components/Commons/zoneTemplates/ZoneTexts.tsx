/*
 * Draws the header, the body and an optional red bottom line of a card. The number of body lines
 * and the height kept for them come from the template, so a short or missing body takes the same
 * room as a full one.
 */
import { StyleSheet, View } from 'react-native';
import type { NicZoneItem } from '@/core/notifier/zoneTypes';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import type { Template } from './templates';

type ZoneTextsProps = { item: NicZoneItem; template: Template };

export function ZoneTexts({ item, template }: ZoneTextsProps) {
  const { headertext, mainBodytext, bottomtext } = item;
  // In a one-row template the texts take the width that the button leaves; otherwise they stand
  // above the buttons at their natural height.
  return (
    <View style={template.isInOneRow ? styles.beside : undefined}>
      <CardText
        id="header_text"
        weight="bold"
        size={12.5}
        color={colors.textBlack}
        lines={1}
        style={styles.title}
      >
        {headertext}
      </CardText>
      <CardText
        id="body_text"
        size={10}
        color={colors.textBlack}
        lines={template.bodyLines}
        style={[styles.body, { height: template.bodyHeight }]}
      >
        {mainBodytext}
      </CardText>
      {bottomtext ? (
        <CardText id="bottom_text" size={9} color="#ea110a" lines={1} style={styles.bottom}>
          {bottomtext}
        </CardText>
      ) : null}
    </View>
  );
}

/**
 * The body's line height of 12 must match the templates' bodyHeight: two lines need 24, one needs
 * 12.
 */
const styles = StyleSheet.create({
  beside: { flex: 1 },
  title: { lineHeight: 16 },
  body: { lineHeight: 12 },
  bottom: { marginTop: 2, lineHeight: 11 },
});
