import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/ui/Card';
import { Icon, type IconName } from '@/components/ui/Icon';
import { Screen } from '@/components/ui/Screen';
import { Text } from '@/components/ui/Text';
import { colors, space } from '@/theme';

type Props = {
  icon: IconName;
  iconColor: string;
  title: string;
  text?: string;
  /** The buttons, and what else belongs below the text. */
  children: ReactNode;
  testID: string;
};

/** A page that only tells how a registration went. */
export const MessagePage = ({ icon, iconColor, title, text, children, testID }: Props) => (
  <Screen narrow contentStyle={styles.page} testID={testID}>
    <Card goldFrame style={styles.card}>
      <View style={{ alignItems: 'center' }}>
        <Icon name={icon} size={88} color={iconColor} />
      </View>
      <Text variant="title" center>
        {title}
      </Text>
      {!!text && (
        <Text color={colors.text2} center>
          {text}
        </Text>
      )}
      {children}
    </Card>
  </Screen>
);

const styles = StyleSheet.create({
  page: { justifyContent: 'center', padding: space.xl },
  card: { gap: space.m, padding: space.xxl },
});
