import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Card } from '@/components/ui/Card';
import { Icon } from '@/components/ui/Icon';
import { Picture } from '@/components/ui/Picture';
import { Press } from '@/components/ui/Press';
import { Text } from '@/components/ui/Text';
import { businessPicture } from '@/services/server/businessPictures';
import { appAlert } from '@/stores/useAlertStore';
import { MOST_PHOTOS, useBusinessStore, type BusinessPhoto } from '@/stores/useBusinessStore';
import { colors, radius, space } from '@/theme';

import { usePictureChoice } from './usePictureChoice';

function askToDelete({ id }: BusinessPhoto) {
  const remove = async () => {
    const isGone = await useBusinessStore.getState().deletePhoto(id);
    if (!isGone) appAlert('Грешка', 'Снимката не беше изтрита. Опитайте отново.');
  };
  appAlert('Изтриване', 'Сигурни ли сте?', [
    { text: 'Не', style: 'cancel' },
    { text: 'Да', style: 'destructive', onPress: () => void remove() },
  ]);
}

/** The house's photo album: prints held by paper corners. The first one is what travellers see. */
export function Album() {
  const photos = useBusinessStore((state) => state.photos);
  const { isBusy, choose } = usePictureChoice(
    [4, 3],
    async (uri) => !!(await useBusinessStore.getState().uploadPhoto(uri)),
  );
  const add = () => (photos.length < MOST_PHOTOS ? choose() : appAlert('Лимит', 'Максимум 6 снимки.'));
  return (
    <Card style={{ padding: space.l, gap: space.l }}>
      <Text kind="heading">{`Снимки (${photos.length}/${MOST_PHOTOS}) *`}</Text>
      <View style={styles.warning}>
        <Icon name="no-photography" size={24} color={colors.red} />
        <Text kind="sub" color={colors.errorText} style={{ flex: 1 }}>
          Забранено е качването на лични снимки и снимки на хора. Качвайте само снимки на обекта, интериора и
          храната.
        </Text>
      </View>
      <View style={styles.album}>
        {photos.map((photo) => (
          <Print key={photo.id} photo={photo} />
        ))}
        {photos.length < MOST_PHOTOS && (
          <Press
            onPress={add}
            disabled={isBusy}
            accessibilityState={{ busy: isBusy }}
            style={[styles.add, photos.length % 2 === 0 ? styles.wide : styles.print]}
            testID="add-photo"
          >
            {isBusy ? <ActivityIndicator color={colors.gold} /> : <Icon name="add-a-photo" size={34} />}
            <Text kind="strong" color={colors.madder}>
              Добави
            </Text>
          </Press>
        )}
      </View>
    </Card>
  );
}

function Print({ photo }: { photo: BusinessPhoto }) {
  const picture = businessPicture(photo.photo_url);
  return (
    <View style={styles.print} testID="print">
      <View style={styles.mount}>
        {picture && <Picture source={picture} style={styles.photo} />}
        {CORNERS.map((corner, index) => (
          <View key={index} style={[styles.corner, corner]} />
        ))}
      </View>
      <Press
        label="Изтрий снимката"
        hitSlop={8}
        onPress={() => askToDelete(photo)}
        style={styles.remove}
        testID="delete-photo"
      >
        <Icon name="close" size={22} color={colors.white} />
      </Press>
    </View>
  );
}

const CORNER = 26;
const OUT = -CORNER / 2;
const CORNERS = [
  { top: OUT, left: OUT },
  { top: OUT, right: OUT },
  { bottom: OUT, left: OUT },
  { bottom: OUT, right: OUT },
];

const styles = StyleSheet.create({
  warning: {
    flexDirection: 'row',
    gap: 10,
    padding: space.m,
    borderWidth: 1,
    borderColor: colors.red,
    borderRadius: radius.input,
    backgroundColor: colors.errorGround,
  },
  album: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: space.m,
    margin: -space.s,
    padding: space.m,
    borderRadius: radius.chip,
    backgroundColor: colors.oakLight,
  },
  print: { width: '47%', flexGrow: 1, maxWidth: '48.5%', aspectRatio: 1 },
  mount: { flex: 1, padding: 5, overflow: 'hidden', borderRadius: 2, backgroundColor: colors.paper },
  photo: { width: '100%', height: '100%' },
  corner: {
    position: 'absolute',
    width: CORNER,
    height: CORNER,
    backgroundColor: colors.oak,
    transform: [{ rotate: '45deg' }],
  },
  remove: {
    position: 'absolute',
    top: -6,
    right: -6,
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: colors.paper,
    borderRadius: 18,
    backgroundColor: colors.red,
  },
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: colors.gold,
    borderRadius: 4,
    backgroundColor: colors.paper,
  },
  // Alone in its row it takes the whole of it.
  wide: { width: '100%', minHeight: 84, flexDirection: 'row' },
});
