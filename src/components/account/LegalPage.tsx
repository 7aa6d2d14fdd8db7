import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/ui/Card';
import { Icon, type IconName } from '@/components/ui/Icon';
import { Page } from '@/components/ui/Page';
import { Text } from '@/components/ui/Text';
import { colors, space } from '@/theme';

type Props = {
  title: string;
  icon: IconName;
  /** Shown as plain text. The titles include their numbers. */
  sections: readonly { title: string; text: string }[];
};

/** The layout of the terms and policies. */
export function LegalPage({ title, icon, sections }: Props) {
  return (
    <Page title={title} back="back" narrow contentStyle={styles.page} testID="legal">
      <View style={styles.icon}>
        <Icon name={icon} size={48} />
      </View>
      {sections.map((section) => (
        <Card key={section.title} style={styles.section}>
          <Text variant="name" accessibilityRole="header">
            {section.title}
          </Text>
          <Text selectable color={colors.text2} keepWords>
            {section.text}
          </Text>
        </Card>
      ))}
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.m, padding: space.l },
  icon: { alignItems: 'center', marginVertical: space.s },
  section: { gap: space.s, padding: space.l },
});
