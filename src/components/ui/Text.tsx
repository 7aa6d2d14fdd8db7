import { Children } from 'react';
import { PixelRatio, Text as NativeText, type StyleProp, type TextProps, type TextStyle } from 'react-native';

import { colors, LARGE, ownKinds, stretch, titleKinds, type TextKind } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

type Props = TextProps & {
  kind?: TextKind;
  color?: string;
  center?: boolean;
  /** Lines of about the same length, as centred ones are: no last word stands alone under the others. */
  balanced?: boolean;
  /** Text inside tiles of a fixed size does not grow with the phone's text size. */
  fixed?: boolean;
  /** In a narrow box: a word that is wider is set smaller, where it would break in two. */
  maxWordWidth?: number;
  style?: StyleProp<TextStyle>;
};

const BALANCED = { textWrap: 'balance' } as TextStyle;

const isTitle = (kind: TextKind): kind is keyof typeof titleKinds => kind in titleKinds;

/** Every text of the app: face, size, colour, and how it grows with the phone's settings. */
export function Text(props: Props) {
  const {
    kind = 'body',
    color = colors.ink,
    center,
    balanced = center,
    fixed,
    maxWordWidth,
    numberOfLines,
    style,
    ...rest
  } = props;
  const { maxFontSizeMultiplier = limitOf(kind, fixed) } = rest;
  const scale = Math.min(PixelRatio.getFontScale(), maxFontSizeMultiplier ?? Infinity);
  // Large letters may take the room that they need.
  const lines = numberOfLines && scale > LARGE ? 4 * numberOfLines : numberOfLines;
  return (
    <NativeText
      accessibilityRole={kind === 'display' || kind === 'title' || kind === 'heading' ? 'header' : undefined}
      textBreakStrategy={balanced ? 'balanced' : undefined}
      {...rest}
      maxFontSizeMultiplier={maxFontSizeMultiplier}
      numberOfLines={lines}
      style={[
        useKind(kind, rest.children),
        { color },
        center && { textAlign: 'center' },
        balanced && BALANCED,
        style,
        // A single line ends in dots, and breaks nothing.
        maxWordWidth !== undefined && lines !== 1 && fitting(kind, rest.children, maxWordWidth / scale),
      ]}
    />
  );
}

const limitOf = (kind: TextKind, fixed?: boolean) =>
  fixed || kind === 'tab' ? stretch.none : isTitle(kind) ? stretch.title : stretch.own;

const textOf = (children: React.ReactNode) => Children.toArray(children).join('');

/** In all our alphabets the letters of a long word are this wide, as a share of their size. */
const LETTER = { title: 0.56, own: 0.67 };

function fitting(kind: TextKind, children: React.ReactNode, width: number): TextStyle | undefined {
  const { fontSize = 0, lineHeight = 0 } = isTitle(kind) ? titleKinds[kind] : ownKinds[kind];
  const words = textOf(children).split(/[\s-]/);
  const letters = Math.max(...words.map((word) => (CHINESE.test(word) ? 1 : word.length)));
  const share = width / (letters * fontSize * LETTER[isTitle(kind) ? 'title' : 'own']);
  return share < 1 ? { fontSize: fontSize * share, lineHeight: lineHeight * share } : undefined;
}

const CHINESE = /[\u3000-\u9fff\uff00-\uffef]/;

/** Alegreya has no Chinese letters: a title that holds some is set in the phone's own face, in bold. */
function useKind(kind: TextKind, children: React.ReactNode): TextStyle {
  const chinese = useLanguageStore((state) => state.locale === 'zh');
  if (!isTitle(kind)) return ownKinds[kind];
  const { fontSize, lineHeight } = titleKinds[kind];
  return chinese && CHINESE.test(textOf(children))
    ? { fontSize, lineHeight, fontWeight: '700' }
    : titleKinds[kind];
}
