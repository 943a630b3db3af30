/*
 * Draws the tooltip that the store currently holds, just below the header, with its arrow under
 * the icon that asked for it. `useHeaderTooltip` supplies the payload, the icon's horizontal
 * position and the animated scale; this component adds the layout and the close button. Closing
 * goes through the store as well, so the bubble disappears when the payload changes and not
 * through any state kept here.
 */
import { Animated, StyleSheet, TouchableOpacity } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { hideTooltip } from '@/core/actions/headerTooltipActions';
import { useAppDispatch } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { Picture } from '@/ui/common/Picture';
import { Tooltip } from '@/ui/common/Tooltip';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { Title } from '@/ui/text/Title';
import { typography, widthToDp } from '@/ui/theme/DesignTokens';
import { headerHeight } from '@/ui/theme/headerHeight';
import { windowSize } from '@/ui/theme/windowSize';
import { CHALLENGER, useHeaderTooltip } from './useHeaderTooltip';

const MARGIN = 12;
/**
 * Must match the width of the box in `HeaderIcon`, or the arrow no longer points at the icon's
 * middle.
 */
const ICON = 28;
const ARROW = widthToDp(3.33);
/** Letters and picture grow with the window up to a large phone's: a tablet's would cover the sports' tabs. */
const SCALE = Math.min(1, 412 / windowSize.width);
/**
 * A window 824 wide gives a scale of 0.5 and so half the picture; one 360 wide stays at 1, since
 * the scale never enlarges.
 */
const PICTURE = widthToDp(17.77) * SCALE;

/** The one bubble that header icons may ask for. Mounted once, beside the navigation. */
export function HeaderTooltip() {
  const { payload, left, scale } = useHeaderTooltip();
  const { top } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  // The position is missing until the icon has been measured. Drawing earlier would put the arrow
  // in the wrong place. A position of 0 counts as missing too.
  if (!payload.visible || !payload.iconRef || !left) return null;

  const { leftImage, bgColor, closeIconUrl } = payload.tooltip;
  const title = payload.tooltip.title || {};
  const subText = payload.tooltip.subText || {};
  const close = () => {
    // Queued before hiding, and for the challenger's bubble alone; other modules close without
    // this event.
    if (payload.module === CHALLENGER) Taxonomy.queue(TaxonomyEvents.CHALLENGER.T_TOOLTIP_CANCEL);
    dispatch(hideTooltip());
  };
  // The icon's position is measured in the window, but the arrow is placed inside the layer, which
  // starts one margin further in. With an icon at 200 and an arrow 12 wide, the arrow's left is
  // 200 - 12 + (28 - 12) / 2 = 196.
  return (
    <Animated.View style={[styles.layer, { top: top + headerHeight + 4, transform: [{ scale }] }]}>
      <Tooltip
        {...setTestIdPlatform('tool_tip')}
        accessible={false}
        tooltipSize="tooltipXl"
        position="topCenterXl"
        bgColor={bgColor}
        img={leftImage ? { uri: leftImage } : undefined}
        iconProps={styles.picture}
        styleProps={styles.bubble}
        stylePropsArrow={{ left: left - MARGIN + (ICON - ARROW) / 2, transform: [{ rotate: '45deg' }] }}
        childStyle={leftImage ? styles.besidePicture : styles.alone}
      >
        <Title
          {...setTestIdPlatform('tooltip_text1', title.text)}
          title={title.text}
          weight="bold"
          color={title.color}
          styleProps={styles.title}
        />
        <Title
          {...setTestIdPlatform('tooltip_text2', subText.text)}
          title={subText.text}
          color={subText.color}
          styleProps={styles.subText}
        />
        <TouchableOpacity
          {...setTestIdPlatform('tooltip_close', 'Close')}
          role="button"
          hitSlop={12}
          onPress={close}
          style={styles.close}
        >
          {closeIconUrl ? (
            <Picture uri={closeIconUrl} style={styles.closeIcon} />
          ) : (
            <Icon name="close" size={14} color={title.color} />
          )}
        </TouchableOpacity>
      </Tooltip>
    </Animated.View>
  );
}

/**
 * `besidePicture` gives the text whatever width the scaled picture gives up, so both together stay
 * equally wide at any scale. The title's right margin keeps its letters clear of the close button,
 * which lies over that corner.
 */
const styles = StyleSheet.create({
  layer: { position: 'absolute', right: MARGIN, width: windowSize.width - 2 * MARGIN },
  bubble: {
    paddingVertical: 14,
    borderRadius: 8,
    boxShadow: '0 4px 14px rgba(0, 0, 0, 0.3)',
  },
  picture: { width: PICTURE, height: PICTURE, marginRight: 10 },
  besidePicture: { width: widthToDp(65 + 17.77) - PICTURE },
  alone: { flex: 1 },
  title: { marginRight: 24, marginBottom: 2, fontSize: typography.fontSize.fs16 * SCALE },
  subText: { fontSize: typography.fontSize.fs12 * SCALE },
  close: { position: 'absolute', top: 0, right: 0 },
  closeIcon: { width: 12, height: 12 },
});
