import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon, type IconName } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import { radius, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { MYTH_COLORS } from './mythColors';

/** Colors for different kinds of content. */
const TINTS = {
  fact: { ground: '#33240F', edge: '#6E5220', title: '#FFC107' },
  tale: { ground: '#10302F', edge: '#2D6460', title: '#80CBC4' },
  belief: { ground: '#2C2147', edge: '#5C4A8C', title: '#B39DDB' },
  warning: { ground: '#34121A', edge: '#75303A', title: '#EF9A9A' },
  power: { ground: '#2F2510', edge: '#7A6328', title: MYTH_COLORS.gold },
} as const;

type Props = {
  icon?: IconName;
  title?: string;
  titleColor?: string;
  tint?: keyof typeof TINTS;
  style?: StyleProp<ViewStyle>;
  children: React.ReactNode;
};

export function MythInfoCard({ icon, title, titleColor = MYTH_COLORS.gold, tint, style, children }: Props) {
  const colors = tint && TINTS[tint];
  return (
    <View
      style={[styles.card, colors && { backgroundColor: colors.ground, borderColor: colors.edge }, style]}
    >
      {title && <MythInfoTitle icon={icon} text={title} color={colors?.title ?? titleColor} />}
      {typeof children === 'string' ? <Text color={MYTH_COLORS.text}>{children}</Text> : children}
    </View>
  );
}

type TitleProps = { icon?: IconName; text: string; color?: string };

export function MythInfoTitle({ icon, text, color = MYTH_COLORS.gold }: TitleProps) {
  const locale = useLanguageStore((state) => state.locale);
  return (
    <View style={styles.title} accessibilityRole="header">
      {icon && <Icon name={icon} size={20} color={color} />}
      <Text variant="labelStrong" color={color} style={styles.letters}>
        {text.toLocaleUpperCase(locale)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    padding: space.l,
    borderWidth: 1,
    borderColor: MYTH_COLORS.edge,
    borderRadius: radius.card,
    backgroundColor: MYTH_COLORS.veiled,
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: space.s, marginBottom: space.s },
  letters: { letterSpacing: 2, flexShrink: 1 },
});
