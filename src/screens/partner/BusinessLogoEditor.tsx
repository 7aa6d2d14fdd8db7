import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Button } from '@/components/ui/Button';
import { Card } from '@/components/ui/Card';
import { Icon } from '@/components/ui/Icon';
import { Picture } from '@/components/ui/Picture';
import { PressableOpacity } from '@/components/ui/PressableOpacity';
import { Text } from '@/components/ui/Text';
import { getBusinessPicture } from '@/services/server/businessPictures';
import { useBusinessStore } from '@/stores/useBusinessStore';
import { colors, space } from '@/theme';

import { usePictureUpload } from './usePictureUpload';

export function BusinessLogoEditor({ address }: { address: string | null }) {
  const { isBusy, choose } = usePictureUpload([1, 1], (uri) => useBusinessStore.getState().uploadLogo(uri));
  const picture = address && getBusinessPicture(address);
  if (!picture) {
    return (
      <Card style={styles.row}>
        <PressableOpacity
          onPress={choose}
          disabled={isBusy}
          accessibilityState={{ busy: isBusy }}
          style={[styles.logo, styles.emptyLogo]}
          testID="logo"
        >
          {isBusy ? <ActivityIndicator color={colors.gold} /> : <Icon name="add-a-photo" size={30} />}
          <Text variant="labelStrong" color={colors.madder}>
            Лого
          </Text>
        </PressableOpacity>
        <Text variant="heading">Лого</Text>
      </Card>
    );
  }
  return (
    <Card style={styles.row}>
      <Picture source={picture} style={styles.logo} />
      <View style={{ flex: 1, gap: space.s }}>
        <Text variant="heading">Лого</Text>
        <Button variant="secondary" icon="edit" title="Смени" busy={isBusy} onPress={choose} testID="logo" />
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
