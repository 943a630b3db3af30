/*
 * Draws the centred button shared by the cricket and football panels; the caller supplies the
 * text, the test id and what a press does, and the title also goes into the test id props.
 */
import { StyleSheet } from 'react-native';
import { Buttons } from '@/ui/buttons/Buttons';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';

type FullScoreButtonProps = { title: string; testID: string; onPress: () => void };

/** The way from the panel to the scoreboard's own page. */
export const FullScoreButton = ({ title, testID, onPress }: FullScoreButtonProps) => (
  <Buttons
    {...setTestIdPlatform(testID, title)}
    btnType="primary"
    btnStyle="rounded"
    fontWeight="bold"
    title={title}
    onPress={onPress}
    styleProps={styles.button}
  />
);

const styles = StyleSheet.create({ button: { alignSelf: 'center', minWidth: 150, height: 35 } });
