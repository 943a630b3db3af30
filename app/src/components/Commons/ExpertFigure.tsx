import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { fill } from '@/ui/common/fill';
import { Picture } from '@/ui/common/Picture';

type ExpertFigureProps = {
  uri?: string;
  width: number;
  /** Of the picture; what reaches over the figure's own height is cut off at the foot. */
  height: number;
  shownHeight: number;
  testID?: string;
};

/** The expert that users play against, on a ground of rays. */
export const ExpertFigure = ({ uri, width, height, shownHeight, testID }: ExpertFigureProps) => (
  <View style={[styles.frame, { width: width + 5, height: shownHeight }]}>
    <Svg style={styles.rays} viewBox="0 0 60 66" preserveAspectRatio="none">
      <Path d="M0 0h60v66H0Z" fill="#fdf2d3" />
      <Path d="M0 66 8 0h10ZM0 66 30 0h12ZM0 66 56 0h4v12ZM0 66l60-42v14ZM0 66l60-16v9Z" fill="#f2dfb3" />
    </Svg>
    {/* A bare picture would lie under the rays in a browser. */}
    <View>{uri ? <Picture uri={uri} testID={testID} style={{ width, height }} /> : null}</View>
  </View>
);

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', alignItems: 'center' },
  rays: fill,
});
