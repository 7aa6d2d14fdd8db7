import { router } from 'expo-router';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { Button } from '@/components/ui/Button';
import { Field } from '@/components/ui/Field';
import { Icon, type IconName } from '@/components/ui/Icon';
import { Press } from '@/components/ui/Press';
import { Text } from '@/components/ui/Text';
import { colors, radius, space, touch } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

/** The backend rejects shorter passwords. */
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
  /** Whether the password can be read. */
  shown: boolean;
  /** Adds a button that shows the password. Two fields can share the button of the first one. */
  onShow?: (shown: boolean) => void;
};

export function PasswordField({ shown, onShow, ...props }: PasswordProps) {
  const { hidePassword, showPassword } = useLanguageStore((state) => state.t.common);
  const showButton = onShow && (
    <Press
      label={shown ? hidePassword : showPassword}
      onPress={() => onShow(!shown)}
      style={styles.showButton}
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
      end={showButton}
      {...props}
    />
  );
}

type FacebookProps = Pick<React.ComponentProps<typeof Button>, 'title' | 'busy' | 'disabled' | 'onPress'>;

/** The Facebook button and the word "or" above the fields of a login form. */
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

/** A question with a link, such as "No account yet? Register". The link text begins with a space. */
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

/** A link with an icon, below a form. */
export function QuietLink({ icon, text, onPress }: { icon: IconName; text: string; onPress: () => void }) {
  return (
    <Press onPress={onPress} style={styles.iconLink} accessibilityRole="link">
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

/** The style of the card around a login form. */
export const formCard: ViewStyle = {
  gap: space.m,
  paddingHorizontal: space.xl,
  paddingTop: space.xl,
  paddingBottom: space.s,
  borderRadius: radius.prize,
};

const styles = StyleSheet.create({
  showButton: {
    width: touch,
    height: touch,
    marginRight: -space.m,
    alignItems: 'center',
    justifyContent: 'center',
  },
  or: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  line: { flex: 1, height: 1, backgroundColor: colors.edge },
  question: { minHeight: touch, justifyContent: 'center', marginVertical: -space.xs },
  iconLink: {
    minHeight: touch,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    marginTop: -space.s,
  },
});
