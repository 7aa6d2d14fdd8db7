import { router } from 'expo-router';
import { Linking, StyleSheet, View, type ViewStyle } from 'react-native';

import { Button } from '@/components/ui/Button';
import { TextField } from '@/components/ui/TextField';
import { Icon, type IconName } from '@/components/ui/Icon';
import { PressableOpacity } from '@/components/ui/PressableOpacity';
import { Text } from '@/components/ui/Text';
import { CONTACT_EMAIL } from '@/services/settings';
import { colors, radius, space, minTouchSize } from '@/theme';
import { fillPlaceholders } from '@/translations/fillPlaceholders';
import { useLanguageStore } from '@/translations/useLanguageStore';

/** The backend rejects shorter passwords. */
export const MIN_PASSWORD_LENGTH = 6;

type FieldProps = React.ComponentProps<typeof TextField>;

export function EmailField(props: FieldProps) {
  return (
    <TextField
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
  isVisible: boolean;
  /** Adds a button that shows the password. Two fields can share the button of the first one. */
  onToggleVisible?: (shown: boolean) => void;
};

export function PasswordField({ isVisible, onToggleVisible, ...props }: PasswordProps) {
  const { hidePassword, showPassword } = useLanguageStore((state) => state.t.common);
  const showButton = onToggleVisible && (
    <PressableOpacity
      label={isVisible ? hidePassword : showPassword}
      onPress={() => onToggleVisible(!isVisible)}
      style={styles.showButton}
      testID="eye"
    >
      <Icon name={isVisible ? 'visibility' : 'visibility-off'} color={colors.text2} />
    </PressableOpacity>
  );
  return (
    <TextField
      icon="lock"
      secureTextEntry={!isVisible}
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete="current-password"
      testID="password"
      right={showButton}
      {...props}
    />
  );
}

type FacebookProps = Pick<React.ComponentProps<typeof Button>, 'title' | 'busy' | 'disabled' | 'onPress'>;

/** The Facebook button and the word "or" above the fields of a login form. */
export function FacebookLoginButton(props: FacebookProps) {
  const or = useLanguageStore((state) => state.t.auth.or);
  return (
    <>
      <Button variant="facebook" icon="facebook" testID="facebook" {...props} />
      <View style={styles.or}>
        <View style={styles.line} />
        <Text variant="sub" color={colors.text2}>
          {or}
        </Text>
        <View style={styles.line} />
      </View>
    </>
  );
}

/** A question with a link, such as "No account yet? Register". The link text begins with a space. */
export function QuestionWithLink({
  text,
  link,
  onPress,
}: {
  text: string;
  link: string;
  onPress: () => void;
}) {
  return (
    <PressableOpacity onPress={onPress} style={styles.question} accessibilityRole="link">
      <Text variant="sub" color={colors.text2} center>
        {text}
        <Text variant="subStrong" color={colors.madder}>
          {link}
        </Text>
      </Text>
    </PressableOpacity>
  );
}

/** A link with an icon, below a form. */
export function IconLink({ icon, text, onPress }: { icon: IconName; text: string; onPress: () => void }) {
  return (
    <PressableOpacity onPress={onPress} style={styles.iconLink} accessibilityRole="link">
      <Icon name={icon} color={colors.text2} />
      <Text variant="sub" color={colors.text2} style={{ flexShrink: 1, fontWeight: '500' }}>
        {text}
      </Text>
    </PressableOpacity>
  );
}

/** Sets no new password: whoever answers the letter does. */
export function ForgottenPasswordLink() {
  const text = useLanguageStore((state) => state.t.auth.forgottenPassword);
  return (
    <IconLink
      icon="email"
      text={fillPlaceholders(text, { email: CONTACT_EMAIL })}
      onPress={() => void Linking.openURL(`mailto:${CONTACT_EMAIL}`).catch(() => undefined)}
    />
  );
}

export function BusinessLoginLink() {
  const text = useLanguageStore((state) => state.t.auth.businessPartner);
  return <IconLink icon="storefront" text={text} onPress={() => router.push('/(business)/login')} />;
}

/** The style of the card around a login form. */
export const loginFormCardStyle: ViewStyle = {
  gap: space.m,
  paddingHorizontal: space.xl,
  paddingTop: space.xl,
  paddingBottom: space.s,
  borderRadius: radius.prize,
};

const styles = StyleSheet.create({
  showButton: {
    width: minTouchSize,
    height: minTouchSize,
    marginRight: -space.m,
    alignItems: 'center',
    justifyContent: 'center',
  },
  or: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  line: { flex: 1, height: 1, backgroundColor: colors.edge },
  question: { minHeight: minTouchSize, justifyContent: 'center', marginVertical: -space.xs },
  iconLink: {
    minHeight: minTouchSize,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    marginTop: -space.s,
  },
});
