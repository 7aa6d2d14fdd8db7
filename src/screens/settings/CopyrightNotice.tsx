import { StyleSheet } from 'react-native';

import { Card } from '@/components/ui/Card';
import { Icon } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import { PUBLISHER_NAME } from '@/services/settings';
import { colors, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

const COPYRIGHT_YEAR = 2026;

export function CopyrightNotice() {
  const t = useLanguageStore((state) => state.t);
  const { copyrightCreated, copyrightAssets, copyrightSources, copyrightExclusive } = t.settings;
  return (
    <Card style={styles.card}>
      <Icon name="copyright" size={28} />
      <Text variant="heading" center>
        {PUBLISHER_NAME}
      </Text>
      {[copyrightCreated, copyrightAssets, copyrightSources, copyrightExclusive].map((text) => (
        <Text key={text} variant="sub" color={colors.text2} center>
          {text}
        </Text>
      ))}
      <Text variant="label" color={colors.text2} center style={{ marginTop: space.xs }}>
        {`© ${COPYRIGHT_YEAR} ${PUBLISHER_NAME}. ${t.settings.rightsReserved}.`}
      </Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: space.s, marginTop: space.xxl, padding: space.xl },
});
