import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { TeamCount } from './TeamCount';

type FactProps = {
  label: string;
  value?: string | number | ReactElement;
  labelId?: string;
  valueId?: string;
  /** Beside the label: how many teams the user has in. */
  teams?: { count: number; id?: string };
  /** A sum in crores takes more room than what stands beside it. */
  isWide?: boolean;
};

export const factLook = { weight: 'bold', size: 13, color: colors.textGrayDarker8 } as const;

/** A small label over what it names. */
export const Fact = ({ label, value, labelId, valueId, teams, isWide }: FactProps) => (
  <View style={[styles.column, isWide && styles.wide]}>
    <View style={styles.label}>
      <CardText id={labelId} size={11} color={colors.textGrayDarker1} lines={1}>
        {label}
      </CardText>
      {teams ? <TeamCount {...teams} /> : null}
    </View>
    {typeof value === 'object' ? (
      value
    ) : (
      <CardText id={valueId} {...factLook} lines={1}>
        {value ?? '-'}
      </CardText>
    )}
  </View>
);

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', gap: 3 },
  wide: { flex: 1.3 },
  label: { minHeight: 16, flexDirection: 'row', alignItems: 'center', gap: 4 },
});
