/*
 * Draws one notifier message as a card and reports that it was shown. The template number picks
 * the sizes, the picture and texts are laid out from them, and the flat primary and secondary
 * fields of the message are regrouped into two links of one shape. Both buttons, and the card
 * itself when it has no primary button, pass their link to the same function from useZoneLink,
 * which opens it and reports the click.
 */
import { useEffect } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { NicZoneItem } from '@/core/notifier/zoneTypes';
import { isAndroid } from '@/core/platformName';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { colors } from '@/ui/theme/LegacyTheme';
import { ZoneTemplatesIndex } from './templates';
import { useZoneLink } from './useZoneLink';
import { ZoneCtaButton } from './ZoneCtaButton';
import { ZonePicture } from './ZonePicture';
import { ZoneTexts } from './ZoneTexts';

type ZoneType = 'VPX_NIC_LOBBY' | 'VPX_NIC_CONTEST';

/**
 * The border is only the last choice, after the colours that the message brings. Without
 * buttonCorners a button keeps the rounding of its platform.
 */
const looks = {
  standard: { border: colors.borderRed, corners: 4, buttonCorners: undefined },
  /** Among the cards of the newer contest lists. */
  soft: { border: '#FEF9EC', corners: 8, buttonCorners: 4 },
};

type ZoneCardProps = { item: NicZoneItem; zoneType: ZoneType; look?: keyof typeof looks };

/** A promotional card among the rows of a list. A message that names no known template draws nothing. */
export function ZoneCard({ item, zoneType, look = 'standard' }: ZoneCardProps) {
  const { border, corners, buttonCorners } = looks[look];
  // A missing number, 0 or one outside the index all end in a falsy template, which the effect and
  // the early return both test.
  const template = item.template && ZoneTemplatesIndex[item.template];
  const follow = useZoneLink(item, zoneType);

  // Reported again whenever the list passes a new item object, even one with equal fields; a
  // change of zoneType alone reports nothing.
  useEffect(() => {
    if (template) Taxonomy.queue(TaxonomyEvents.GENERIC.EDS_SHOWN, { ...item, zoneType });
  }, [item]);

  // This has to stay below the hooks, which must run in the same order on each render.
  if (!template) return null;
  const primary = {
    ctatype: item.primaryctatype,
    text: item.primarytext,
    linktype: item.primarylinktype,
    linkurl: item.primarylpurl,
  };
  const secondary = {
    ctatype: item.secondaryctatype,
    text: item.secondarytext,
    linktype: item.secondarylinktype,
    linkurl: item.secondarylpurl,
  };
  // With type 0 the primary button draws nothing, so the card takes over its press and dims when
  // touched. Otherwise the card has no handler and keeps full opacity, and only the buttons
  // respond.
  const isOneButton = item.primaryctatype === 0;
  const primaryButton = (
    <ZoneCtaButton
      {...primary}
      corners={buttonCorners}
      onPress={() => follow(primary)}
      {...setTestIdPlatform('primary_cta', primary.text)}
    />
  );

  // On iOS an accessible parent merges its children into one element, which would hide the buttons
  // inside, so the card is accessible on Android only. In a one-row template the secondary button
  // is left out even if the message has one.
  return (
    <TouchableOpacity
      accessible={isAndroid()}
      activeOpacity={isOneButton ? 0.7 : 1}
      onPress={isOneButton ? () => follow(primary) : undefined}
      style={[
        styles.card,
        {
          height: template.height,
          borderColor: item.bordercolor || item.borderDefault || border,
          borderRadius: corners,
          backgroundColor: item.bgcolor || item.bgDefault || colors.bgWhite,
        },
      ]}
    >
      <ZonePicture item={item} template={template} />
      <View style={[styles.content, template.padding, template.isInOneRow && styles.row]}>
        <ZoneTexts item={item} template={template} />
        {template.isInOneRow ? (
          primaryButton
        ) : (
          <View style={styles.buttons}>
            {secondary.ctatype ? (
              <ZoneCtaButton
                {...secondary}
                corners={buttonCorners}
                onPress={() => follow(secondary)}
                {...setTestIdPlatform('secondary_cta', secondary.text)}
              />
            ) : null}
            {primaryButton}
          </View>
        )}
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    overflow: 'hidden',
    marginBottom: 9,
    borderWidth: 1,
  },
  content: { flex: 1, justifyContent: 'space-between' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  buttons: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
