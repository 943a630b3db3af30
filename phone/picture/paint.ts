/*
 * Writes the current screen as one HTML page. It walks down from the roots: box places a view by
 * its frame and look, and contentOf fills it, calling box again for children. Windows are taken
 * out of that flow and kept in a map, so the walk must end before they are laid over the screen;
 * the system bars come last. Addresses in the page are relative or on the service, and whoever
 * serves the page must answer the relative ones.
 */
import path from 'node:path';
import type { Device } from '../devices';
import { piecesOf } from '../views/texts';
import { isInput, isScroller, isText, isWindow, nowhere, type Props, type View } from '../views/View';
import type { ViewManager } from '../views/ViewManager';
import { isWebView } from '../views/webPages';
import { addressOf, assets } from './assets';
import { css, escaped } from './colours';
import { drawing } from './drawing';
import { border, gradient, long, type Styles, shadow, styled, turned } from './looks';

/** The address of what a web view shows, before the view's tag. */
export const webPage = 'web-page/';

type Borders = { borderWidth?: number; borderLeftWidth?: number; borderTopWidth?: number };

/** The system's own bars, which lie over all that the app draws. */
function systemBars({ platform, insets }: Device) {
  // The text is inserted as it stands, so it must not hold markup characters.
  const bar = (styles: Styles, text = '') => `<div style="${styled(styles)}">${text}</div>`;
  const status = bar({ left: 0, right: 0, top: 0, height: long(insets.top), background: '#0003' });
  if (platform === 'ios')
    return (
      status +
      bar({
        left: '33%',
        right: '33%',
        bottom: '8px',
        height: '5px',
        background: 'black',
        'border-radius': '3px',
      })
    );
  const buttons = {
    left: 0,
    right: 0,
    bottom: 0,
    height: long(insets.bottom),
    background: '#0006',
    color: 'white',
    'text-align': 'center',
    'word-spacing': '70px',
    'font-size': '22px',
    'line-height': long(insets.bottom),
  };
  return status + bar(buttons, '◁ ○ □');
}

/** Where a picture stands that is larger than its view, or smaller: in the middle as usual. */
function placeIn(position: unknown) {
  const { left, right, top, bottom } = (position ?? {}) as Record<string, number | string | undefined>;
  // The far edge wins if it is given: a right of 10 becomes right 10px. With neither edge set the
  // result is left 50%, the middle.
  const along = (from: string, start: unknown, to: string, end: unknown) =>
    end === undefined ? `${from} ${long(start ?? '50%')}` : `${to} ${long(end)}`;
  return `${along('left', left, 'right', right)} ${along('top', top, 'bottom', bottom)}`;
}

function textBox(view: View, look: Props, { platform }: Device, width: number) {
  // Pieces that stand for an embedded view are left out, as only text is written into the spans.
  const pieces = piecesOf(view).filter((piece) => !piece.view);
  // One line height serves the whole box, the largest of any piece; 0 means that none was set.
  const lineHeight = Math.max(0, ...pieces.map((piece) => piece.lineHeight ?? 0));
  // Android adds room above the letters of a text by default. It is imitated only when the text
  // sets no line height of its own and has not switched the padding off.
  const isPadded = platform === 'android' && !lineHeight && look.includeFontPadding !== false;
  const paddingTop = long(look.paddingTop ?? look.paddingVertical ?? look.padding) ?? '0px';
  const styles = {
    'text-align': look.textAlign,
    'white-space': look.numberOfLines === 1 ? 'pre' : 'pre-wrap',
    'text-overflow': look.numberOfLines ? 'ellipsis' : null,
    overflow: look.numberOfLines ? 'hidden' : null,
    'line-height': lineHeight ? `${lineHeight}px` : 1.172,
    'padding-top': isPadded ? `calc(${paddingTop} + 0.13em)` : paddingTop,
    // A browser may need a hair more than was measured, which is no reason to cut a text off.
    width: long(width + 1),
    'padding-left': long(look.paddingLeft ?? look.paddingHorizontal ?? look.padding),
    'padding-right': long(look.paddingRight ?? look.paddingHorizontal ?? look.padding),
    'font-size': long(look.fontSize ?? 14),
  };
  const spans = pieces.map((piece) => {
    // The Roboto families are fonts named after their files, with the weight in the name. A weight
    // on top of that would make the browser thicken the letters again, so it is set to normal.
    // Other families are drawn in Roboto-Regular with the weight asked for.
    const isNamed = piece.fontFamily?.startsWith('Roboto');
    const style = styled({
      color: css(piece.color) ?? 'black',
      'font-family': isNamed ? piece.fontFamily : 'Roboto-Regular',
      'font-weight': isNamed ? 'normal' : piece.fontWeight,
      'font-style': piece.fontStyle,
      'font-size': long(piece.fontSize ?? 14),
      'letter-spacing': long(piece.letterSpacing),
      'text-decoration': piece.textDecorationLine,
      'text-transform': piece.textTransform,
    });
    return `<span style="${style}">${escaped(piece.text)}</span>`;
  });
  return { styles, inner: spans.join('') };
}

/** The screen as a page for a browser, every view in the place that layout gave it. */
export function paint(views: ViewManager, device: Device, serviceUrl: string) {
  // Markup of each window by its view's tag, filled by box as it walks.
  const windows = new Map<number, string>();

  // The order of tests matters: text, drawings and inputs return before the children are boxed, as
  // they write their own content. The styles returned here override those that box sets.
  function contentOf(view: View, look: Props): { styles?: Styles; inner: string } {
    if (isText(view)) return textBox(view, look, device, views.frameOf(view).width);
    if (/^RNSVGSvgView/.test(view.name)) return { inner: drawing(view) };
    if (isInput(view)) {
      // Text and placeholder share one span. A line as high as the frame centres it vertically.
      const style = styled({
        color: css(look.text ? look.color : look.placeholderTextColor) ?? 'gray',
        'font-family': look.fontFamily,
        'font-weight': look.fontFamily ? 'normal' : look.fontWeight,
        'font-size': long(look.fontSize ?? 14),
        'line-height': long(views.frameOf(view).height),
        'white-space': 'pre',
      });
      return {
        styles: {
          overflow: 'hidden',
          'text-align': look.textAlign,
          'padding-left': long(look.paddingLeft ?? look.paddingHorizontal ?? look.padding),
        },
        inner: `<span style="${style}">${escaped(look.text || look.placeholder || '')}</span>`,
      };
    }
    const inner = view.children.map((child) => box(child, view)).join('');
    if (/ExpoImage|ImageView/.test(view.name)) {
      const address = addressOf(look.source ?? look.src, serviceUrl);
      // A picture without a known address still shows its children.
      if (!address) return { styles: { overflow: 'hidden' }, inner };
      const fit = look.contentFit ?? look.resizeMode ?? 'cover';
      const place = placeIn(look.contentPosition);
      // Of a tinted picture only the shape is seen.
      const background = css(look.tintColor);
      // The mask cuts the picture's shape out of a plain area of the tint colour, so the picture's
      // own colours are lost. The quotes around the address are escaped later by styled.
      const mask = `url("${address}") ${place} / ${fit} no-repeat`;
      const picture = background
        ? `<div style="${styled({ inset: 0, background, mask })}"></div>`
        : `<img src="${escaped(address)}" style="object-fit: ${fit}; object-position: ${place}">`;
      return { styles: { overflow: 'hidden' }, inner: picture + inner };
    }
    // An intensity of 50 is a strength of 0.5: a blur of 10px and, for the light tint, a white of
    // 0.39 opacity.
    if (/ExpoBlur/.test(view.name)) {
      const strength = Number(look.intensity) / 100;
      const background = look.tint === 'light' ? `rgba(249, 249, 249, ${strength * 0.78})` : null;
      return { styles: { 'backdrop-filter': `blur(${strength * 20}px)`, background }, inner };
    }
    if (/LinearGradient/.test(view.name)) return { styles: { background: gradient(look) }, inner };
    // The tag in the address tells photograph which web view to take a picture of.
    if (isWebView(view)) return { inner: `<img src="${webPage}${view.tag}">` };
    return { inner };
  }

  function box(view: View, parent?: View): string {
    const look = views.lookOf(view);
    // Raw text is already drawn by the text view around it. A hidden view is not walked further,
    // so windows inside it are not drawn either.
    if (look.display === 'none' || view.name === 'RCTRawText') return '';
    const { x, y, width, height } = views.frameOf(view);
    // A position scrolled to since takes precedence over the offset the parent was first given; a
    // root has no parent and does not move. With y 300, scrolled by 120 within a border of 1, the
    // child's top is 179.
    const scrolled = (parent && (views.scrolled.get(parent.tag) ?? parent.props.contentOffset)) ?? nowhere;
    // A browser counts from within the border, layout from its outer edge.
    const {
      borderWidth = 0,
      borderLeftWidth,
      borderTopWidth,
    } = (parent ? views.lookOf(parent) : {}) as Borders;
    const { styles, inner } = contentOf(view, look);
    const style = styled({
      left: long(isWindow(view) ? 0 : x - scrolled.x - (borderLeftWidth ?? borderWidth)),
      top: long(isWindow(view) ? 0 : y - scrolled.y - (borderTopWidth ?? borderWidth)),
      width: long(width),
      height: long(height),
      'background-color': css(look.backgroundColor),
      ...border(look),
      'box-shadow': shadow(look, device.platform),
      opacity: look.opacity,
      transform: turned(look.transform),
      'z-index': look.zIndex,
      overflow: look.overflow === 'hidden' || isScroller(view) ? 'hidden' : null,
      ...styles,
    });
    const drawn = `<div style="${style}">${inner}</div>`;
    // A window leaves nothing in its parent's markup, so a parent that clips or scrolls cannot
    // affect it.
    if (!isWindow(view)) return drawn;
    windows.set(view.tag, drawn);
    return '';
  }

  // The family is the file's name without its ending, so an app's fontFamily must match that name.
  const fonts = assets
    .filter((file) => file.endsWith('.ttf'))
    .map((file) => `@font-face { font-family: '${path.basename(file, '.ttf')}'; src: url('${file}') }`);
  // This walk fills windows and has to come before they are read below.
  const screen = views.roots.map((root) => box(root)).join('');
  // Windows follow the order of views.all, later ones on top. One that was never reached has no
  // markup and adds nothing.
  const over = views.all(isWindow).map(({ tag }) => windows.get(tag) ?? '');
  return `<!doctype html>
    <meta charset="utf-8">
    <style>
      ${fonts.join('\n')}
      body { margin: 0; font-family: Roboto-Regular }
      div { position: absolute; box-sizing: border-box; isolation: isolate }
      img { position: absolute; width: 100%; height: 100% }
    </style>
    ${screen}${over.join('')}${systemBars(device)}`;
}
