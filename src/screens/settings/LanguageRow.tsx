import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Chip } from '@/components/ui/Chip';
import { BottomSheet } from '@/components/ui/Dialog';
import { Icon } from '@/components/ui/Icon';
import { MenuRow } from '@/components/ui/MenuRow';
import { PressableOpacity } from '@/components/ui/PressableOpacity';
import { Text } from '@/components/ui/Text';
import { useIsLargeText } from '@/components/ui/useIsLargeText';
import { colors, radius, space } from '@/theme';
import { LANGUAGE_OPTIONS, useLanguageStore, type Locale } from '@/translations/useLanguageStore';

export function LanguageRow() {
  const { locale, t, setLocale } = useLanguageStore();
  const [isOpen, setOpen] = useState(false);
  const { width } = useWindowDimensions();
  // With large text or on a very narrow phone, the name of the language would break the title of the row.
  const hasNoRoom = useIsLargeText() || width < 340;
  const current = LANGUAGE_OPTIONS.find((option) => option.locale === locale)!;

  const handleSelectLanguage = async (chosen: Locale) => {
    await setLocale(chosen);
    setOpen(false);
  };

  return (
    <>
      <MenuRow
        icon="language"
        title={t.settings.language}
        right={
          <View>
            <Chip text={hasNoRoom ? current.flag : `${current.flag} ${current.label}`} />
          </View>
        }
        onPress={() => setOpen(true)}
        testID="language"
      />
      {isOpen && (
        <BottomSheet onClose={() => setOpen(false)} testID="languages">
          <Text variant="title" center style={{ marginBottom: space.m }}>
            {t.settings.language}
          </Text>
          <ScrollView accessibilityRole="radiogroup">
            {LANGUAGE_OPTIONS.map((option) => {
              const isCurrent = option.locale === locale;
              return (
                <PressableOpacity
                  key={option.locale}
                  accessibilityRole="radio"
                  aria-checked={isCurrent}
                  onPress={() => void handleSelectLanguage(option.locale)}
                  style={[styles.option, isCurrent && styles.current]}
                  testID={`language-${option.locale}`}
                >
                  <Text style={styles.flag}>{option.flag}</Text>
                  <Text variant={isCurrent ? 'strong' : 'body'} style={{ flex: 1 }}>
                    {option.label}
                  </Text>
                  {isCurrent && <Icon name="check-circle" color={colors.green} />}
                </PressableOpacity>
              );
            })}
          </ScrollView>
          <View style={{ height: space.s }} />
        </BottomSheet>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  option: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.m,
    borderRadius: radius.input,
  },
  current: { backgroundColor: colors.paperDim },
  flag: { fontSize: 24, lineHeight: 30 },
});
