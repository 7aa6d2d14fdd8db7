import { Children } from 'react';
import { Text as NativeText, type StyleProp, type TextProps, type TextStyle } from 'react-native';

import { colors, ownKinds, stretch, titleKinds, type TextKind } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

type Props = TextProps & {
  kind?: TextKind;
  color?: string;
  center?: boolean;
  /** Text inside tiles of a fixed size does not grow with the phone's text size. */
  fixed?: boolean;
  style?: StyleProp<TextStyle>;
};

const isTitle = (kind: TextKind): kind is keyof typeof titleKinds => kind in titleKinds;

/** Every text of the app: face, size, colour, and how it grows with the phone's settings. */
export function Text({ kind = 'body', color = colors.ink, center, fixed, style, ...rest }: Props) {
  return (
    <NativeText
      maxFontSizeMultiplier={
        fixed || kind === 'tab' ? stretch.none : isTitle(kind) ? stretch.title : stretch.own
      }
      accessibilityRole={kind === 'display' || kind === 'title' || kind === 'heading' ? 'header' : undefined}
      {...rest}
      style={[useKind(kind, rest.children), { color }, center && { textAlign: 'center' }, style]}
    />
  );
}

const CHINESE = /[\u3000-\u9fff\uff00-\uffef]/;

/** Alegreya has no Chinese letters: a title that holds some is set in the phone's own face, in bold. */
function useKind(kind: TextKind, children: React.ReactNode): TextStyle {
  const chinese = useLanguageStore((state) => state.locale === 'zh');
  if (!isTitle(kind)) return ownKinds[kind];
  const { fontSize, lineHeight } = titleKinds[kind];
  return chinese && CHINESE.test(Children.toArray(children).join(''))
    ? { fontSize, lineHeight, fontWeight: '700' }
    : titleKinds[kind];
}
