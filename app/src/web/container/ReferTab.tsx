import type { StaticScreenProps } from '@react-navigation/native';
import { PexoContainer, type PexoContainerParams } from './PexoContainer';

/** Refer a friend, as a tab. A link may bring more parameters. */
export function ReferTab({ route }: StaticScreenProps<Partial<PexoContainerParams> | undefined>) {
  const params = { appUrl: 'pexoBAFWV', comingFromAddCash: false, ...route.params };
  return <PexoContainer route={{ params }} />;
}
