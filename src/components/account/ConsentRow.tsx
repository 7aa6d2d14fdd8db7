import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/ui/Icon';
import { PressableOpacity } from '@/components/ui/PressableOpacity';
import { Text } from '@/components/ui/Text';
import { colors, space, minTouchSize } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

type Props = { accepted: boolean; onChange: (accepted: boolean) => void };

/** The checkbox for the terms. Its links are outside the checkbox, so that a screen reader can open them. */
export function ConsentRow({ accepted, onChange }: Props) {
  const t = useLanguageStore((state) => state.t.auth);
  const toggle = () => onChange(!accepted);
  return (
    <View style={styles.row}>
      <PressableOpacity
        label={`${t.termsAccept} ${t.termsLink} & ${t.privacyLink}`}
        accessibilityRole="checkbox"
        accessibilityState={{ checked: accepted }}
        aria-checked={accepted}
        onPress={toggle}
        style={styles.pressArea}
        testID="consent"
      >
        <View style={[styles.box, accepted && styles.checked]}>
          {accepted && <Icon name="check" size={20} color={colors.cream} />}
        </View>
      </PressableOpacity>
      <Text variant="sub" color={colors.text2} onPress={toggle} style={styles.text}>
        {`${t.termsAccept} `}
        <PageLink text={t.termsLink} onPress={() => router.push('/terms')} />
        {' & '}
        <PageLink text={t.privacyLink} onPress={() => router.push('/privacy-policy')} />
      </Text>
    </View>
  );
}

const PageLink = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Text variant="subStrong" color={colors.madder} accessibilityRole="link" onPress={onPress}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  pressArea: {
    width: minTouchSize,
    height: minTouchSize,
    marginLeft: -space.m,
    alignItems: 'center',
    justifyContent: 'center',
  },
  box: {
    width: 26,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 7,
    borderColor: colors.text2,
    backgroundColor: colors.field,
  },
  checked: { borderColor: colors.green, backgroundColor: colors.green },
  text: { flex: 1, paddingVertical: space.s },
});
