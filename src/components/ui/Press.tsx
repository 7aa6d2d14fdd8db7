import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

type Props = Omit<PressableProps, 'style' | 'children'> & {
  /** What a screen reader says; leave it out when the text inside says it already. */
  label?: string;
  children?: React.ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** A card, row or link that can be pressed: it steps back a little under the finger. */
export function Press({ label, accessibilityState: state, children, style, ...rest }: Props) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      // Phones know these words too; a browser knows no others.
      aria-selected={state?.selected}
      aria-expanded={state?.expanded}
      aria-checked={state?.checked}
      aria-busy={state?.busy}
      aria-disabled={state?.disabled}
      {...rest}
      style={({ pressed }) => [style, pressed && { opacity: 0.75 }]}
    >
      {children}
    </Pressable>
  );
}
