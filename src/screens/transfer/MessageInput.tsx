import { StyleSheet, TextInput, View } from 'react-native';

import { colors, bodyTextStyles } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

const LINE_HEIGHT = 32;

export function MessageInput({ text, onChange }: { text: string; onChange: (text: string) => void }) {
  const t = useLanguageStore((state) => state.t.transfer);
  return (
    <View>
      <View style={StyleSheet.absoluteFill} aria-hidden>
        {[1, 2, 3].map((line) => (
          <View key={line} style={styles.ruledLine} />
        ))}
      </View>
      <TextInput
        multiline
        maxLength={200}
        value={text}
        onChangeText={onChange}
        placeholder={t.example}
        placeholderTextColor={colors.placeholder}
        accessibilityLabel={t.message}
        style={styles.input}
        testID="message"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  ruledLine: { height: LINE_HEIGHT, borderBottomWidth: 1, borderBottomColor: colors.edge },
  input: {
    ...bodyTextStyles.body,
    lineHeight: LINE_HEIGHT,
    minHeight: 3 * LINE_HEIGHT,
    padding: 0,
    paddingTop: 4,
    fontStyle: 'italic',
    textAlignVertical: 'top',
    color: colors.ink,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
