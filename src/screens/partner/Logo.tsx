import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Button } from '@/components/ui/Button';
import { Card } from '@/components/ui/Card';
import { Icon } from '@/components/ui/Icon';
import { Picture } from '@/components/ui/Picture';
import { Press } from '@/components/ui/Press';
import { Text } from '@/components/ui/Text';
import { businessPicture } from '@/services/server/businessPictures';
import { useBusinessStore } from '@/stores/useBusinessStore';
import { colors, space } from '@/theme';

import { usePictureChoice } from './usePictureChoice';

export function Logo({ address }: { address: string | null }) {
  const { isBusy, choose } = usePictureChoice([1, 1], (uri) => useBusinessStore.getState().uploadLogo(uri));
  const picture = address && businessPicture(address);
  if (!picture) {
    return (
      <Card style={styles.row}>
        <Press
          onPress={choose}
          disabled={isBusy}
          accessibilityState={{ busy: isBusy }}
          style={[styles.logo, styles.emptyLogo]}
          testID="logo"
        >
          {isBusy ? <ActivityIndicator color={colors.gold} /> : <Icon name="add-a-photo" size={30} />}
          <Text kind="labelStrong" color={colors.madder}>
            Лого
          </Text>
        </Press>
        <Text kind="heading">Лого</Text>
      </Card>
    );
  }
  return (
    <Card style={styles.row}>
      <Picture source={picture} style={styles.logo} />
      <View style={{ flex: 1, gap: space.s }}>
        <Text kind="heading">Лого</Text>
        <Button look="secondary" icon="edit" title="Смени" busy={isBusy} onPress={choose} testID="logo" />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.l, padding: space.l },
  logo: {
    width: 96,
    height: 96,
    borderRadius: 48,
    borderWidth: 3,
    borderColor: colors.gold,
    overflow: 'hidden',
  },
  emptyLogo: {
    alignItems: 'center',
    justifyContent: 'center',
    borderStyle: 'dashed',
    borderColor: colors.madder,
    backgroundColor: colors.field,
  },
});
