import { StyleSheet, View } from 'react-native';

import { Button, TextButton } from '@/components/ui/Button';
import { Dialog } from '@/components/ui/Dialog';
import { Text } from '@/components/ui/Text';
import { useAlertStore, type AlertButton } from '@/stores/useAlertStore';
import { colors, space } from '@/theme';

/** Shows what `appAlert` was given, above everything else. */
export function AppAlert() {
  const { visible, title, message, buttons, hide } = useAlertStore();
  if (!visible) return null;

  const main = buttons.filter((button) => button.style !== 'cancel');
  const cancel = buttons.find((button) => button.style === 'cancel');
  const alone = main.length === 1 && !cancel;
  // The dialog closes first: what a button does may open the next one.
  const press = (button: AlertButton) => () => {
    hide();
    button.onPress?.();
  };

  return (
    <Dialog onClose={hide} testID="app-alert">
      <Text kind="title" center>
        {title}
      </Text>
      {message !== '' && (
        <Text center color={colors.text2}>
          {message}
        </Text>
      )}
      <View style={styles.row}>
        {main.map((button, index) => (
          <Button
            key={index}
            title={button.text}
            look={button.style === 'destructive' ? 'destructive' : 'primary'}
            onPress={press(button)}
            style={alone ? styles.alone : styles.shared}
          />
        ))}
      </View>
      {cancel && <TextButton title={cancel.text} onPress={press(cancel)} color={colors.text2} />}
    </Dialog>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: space.m, marginTop: space.s },
  alone: { paddingHorizontal: 40 },
  shared: { flex: 1, maxWidth: 200 },
});
