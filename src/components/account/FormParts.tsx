import { router } from 'expo-router';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { Button } from '@/components/ui/Button';
import { Field } from '@/components/ui/Field';
import { Icon, type IconName } from '@/components/ui/Icon';
import { Press } from '@/components/ui/Press';
import { Text } from '@/components/ui/Text';
import { colors, radius, space, touch } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

/** Parts of the forms through which travellers and partners come in. */

/** The backend takes no shorter one. */
export const SHORTEST_PASSWORD = 6;

type FieldProps = React.ComponentProps<typeof Field>;

export function EmailField(props: FieldProps) {
  return (
    <Field
      icon="email"
      keyboardType="email-address"
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete="email"
      testID="email"
      {...props}
    />
  );
}

type PasswordProps = FieldProps & {
  shown: boolean;
  /** Leave it out where another field's eye opens this one too. */
  onShow?: (shown: boolean) => void;
};

export function PasswordField({ shown, onShow, ...props }: PasswordProps) {
  const common = useLanguageStore((state) => state.t.common);
  const eye = onShow && (
    <Press
      label={shown ? common.hidePassword : common.showPassword}
      onPress={() => onShow(!shown)}
      style={styles.eye}
      testID="eye"
    >
      <Icon name={shown ? 'visibility' : 'visibility-off'} color={colors.text2} />
    </Press>
  );
  return (
    <Field
      icon="lock"
      secureTextEntry={!shown}
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete="current-password"
      testID="password"
      end={eye}
      {...props}
    />
  );
}

type FacebookProps = Pick<React.ComponentProps<typeof Button>, 'title' | 'busy' | 'disabled' | 'onPress'>;

/** The short way in, above the fields of the long one. */
export function FacebookEntry(props: FacebookProps) {
  const or = useLanguageStore((state) => state.t.auth.or);
  return (
    <>
      <Button look="facebook" icon="facebook" testID="facebook" {...props} />
      <View style={styles.or}>
        <View style={styles.line} />
        <Text kind="sub" color={colors.text2}>
          {or}
        </Text>
        <View style={styles.line} />
      </View>
    </>
  );
}

/** A question and the link that answers it, on one line while there is room. The link brings its own blank. */
export function Question({ text, link, onPress }: { text: string; link: string; onPress: () => void }) {
  return (
    <Press onPress={onPress} style={styles.question} accessibilityRole="link">
      <Text kind="sub" color={colors.text2} center>
        {text}
        <Text kind="subStrong" color={colors.madder}>
          {link}
        </Text>
      </Text>
    </Press>
  );
}

/** A quiet way elsewhere, below a form. */
export function QuietLink({ icon, text, onPress }: { icon: IconName; text: string; onPress: () => void }) {
  return (
    <Press onPress={onPress} style={styles.quiet} accessibilityRole="link">
      <Icon name={icon} color={colors.text2} />
      <Text kind="sub" color={colors.text2} style={{ flexShrink: 1, fontWeight: '500' }}>
        {text}
      </Text>
    </Press>
  );
}

export function BusinessLink() {
  const text = useLanguageStore((state) => state.t.auth.businessPartner);
  return <QuietLink icon="storefront" text={text} onPress={() => router.push('/(business)/login')} />;
}

/** The paper that such a form is printed on. */
export const formCard: ViewStyle = {
  gap: space.m,
  paddingHorizontal: space.xl,
  paddingTop: space.xl,
  paddingBottom: space.s,
  borderRadius: radius.prize,
};

const styles = StyleSheet.create({
  eye: {
    width: touch,
    height: touch,
    marginRight: -space.m,
    alignItems: 'center',
    justifyContent: 'center',
  },
  or: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  line: { flex: 1, height: 1, backgroundColor: colors.edge },
  question: { minHeight: touch, justifyContent: 'center', marginVertical: -space.xs },
  quiet: {
    minHeight: touch,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    marginTop: -space.s,
  },
});
