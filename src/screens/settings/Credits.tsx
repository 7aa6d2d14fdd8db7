import { StyleSheet } from 'react-native';

import { Card } from '@/components/ui/Card';
import { Icon } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import { MAKER } from '@/services/settings';
import { colors, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

const COPYRIGHT_YEAR = 2026;

export function Credits() {
  const t = useLanguageStore((state) => state.t);
  const { copyrightCreated, copyrightAssets, copyrightSources, copyrightExclusive } = t.settings;
  return (
    <Card style={styles.card}>
      <Icon name="copyright" size={28} />
      <Text kind="heading" center>
        {MAKER}
      </Text>
      {[copyrightCreated, copyrightAssets, copyrightSources, copyrightExclusive].map((text) => (
        <Text key={text} kind="sub" color={colors.text2} center>
          {text}
        </Text>
      ))}
      <Text kind="label" color={colors.text2} center style={{ marginTop: space.xs }}>
        {`© ${COPYRIGHT_YEAR} ${MAKER}. ${t.settings.rightsReserved}.`}
      </Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: space.s, marginTop: space.xxl, padding: space.xl },
});
