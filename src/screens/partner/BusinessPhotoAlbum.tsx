import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Card } from '@/components/ui/Card';
import { Icon } from '@/components/ui/Icon';
import { Picture } from '@/components/ui/Picture';
import { PressableOpacity } from '@/components/ui/PressableOpacity';
import { Text } from '@/components/ui/Text';
import { getBusinessPicture } from '@/services/server/businessPictures';
import { appAlert } from '@/stores/useAlertStore';
import { MAX_PHOTOS, useBusinessStore, type BusinessPhoto } from '@/stores/useBusinessStore';
import { colors, radius, space } from '@/theme';

import { usePictureUpload } from './usePictureUpload';

function confirmDeletion({ id }: BusinessPhoto) {
  const deletePhoto = async () => {
    const isDeleted = await useBusinessStore.getState().deletePhoto(id);
    if (!isDeleted) appAlert('Грешка', 'Снимката не беше изтрита. Опитайте отново.');
  };
  appAlert('Изтриване', 'Сигурни ли сте?', [
    { text: 'Не', style: 'cancel' },
    { text: 'Да', style: 'destructive', onPress: () => void deletePhoto() },
  ]);
}

/** Adds and deletes the photos of a business, which look like prints in an album. Players see the first one. */
export function BusinessPhotoAlbum() {
  const photos = useBusinessStore((state) => state.photos);
  const { isBusy, choose } = usePictureUpload(
    [4, 3],
    async (uri) => !!(await useBusinessStore.getState().uploadPhoto(uri)),
  );
  const hasRoom = photos.length < MAX_PHOTOS;
  const isAloneInRow = photos.length % 2 === 0;
  const addPhoto = () => (hasRoom ? choose() : appAlert('Лимит', 'Максимум 6 снимки.'));
  return (
    <Card style={{ padding: space.l, gap: space.l }}>
      <Text variant="heading">{`Снимки (${photos.length}/${MAX_PHOTOS}) *`}</Text>
      <View style={styles.warning}>
        <Icon name="no-photography" size={24} color={colors.red} />
        <Text variant="sub" color={colors.errorText} style={{ flex: 1 }}>
          Забранено е качването на лични снимки и снимки на хора. Качвайте само снимки на обекта, интериора и
          храната.
        </Text>
      </View>
      <View style={styles.album}>
        {photos.map((photo) => (
          <AlbumPhoto key={photo.id} photo={photo} />
        ))}
        {hasRoom && (
          <PressableOpacity
            onPress={addPhoto}
            disabled={isBusy}
            accessibilityState={{ busy: isBusy }}
            style={[styles.addButton, isAloneInRow ? styles.fullRow : styles.photoSlot]}
            testID="add-photo"
          >
            {isBusy ? <ActivityIndicator color={colors.gold} /> : <Icon name="add-a-photo" size={34} />}
            <Text variant="strong" color={colors.madder}>
              Добави
            </Text>
          </PressableOpacity>
        )}
      </View>
    </Card>
  );
}

function AlbumPhoto({ photo }: { photo: BusinessPhoto }) {
  const picture = getBusinessPicture(photo.photo_url);
  return (
    <View style={styles.photoSlot} testID="print">
      <View style={styles.photoFrame}>
        {picture && <Picture source={picture} style={styles.photo} />}
        {CORNERS.map((corner, index) => (
          <View key={index} style={[styles.corner, corner]} />
        ))}
      </View>
      <PressableOpacity
        label="Изтрий снимката"
        hitSlop={8}
        onPress={() => confirmDeletion(photo)}
        style={styles.deleteButton}
        testID="delete-photo"
      >
        <Icon name="close" size={22} color={colors.white} />
      </PressableOpacity>
    </View>
  );
}

const CORNER_SIZE = 26;
/** Only the inner half of each turned square is visible, as a paper corner that holds the photo. */
const CORNER_OFFSET = -CORNER_SIZE / 2;
const CORNERS = [
  { top: CORNER_OFFSET, left: CORNER_OFFSET },
  { top: CORNER_OFFSET, right: CORNER_OFFSET },
  { bottom: CORNER_OFFSET, left: CORNER_OFFSET },
  { bottom: CORNER_OFFSET, right: CORNER_OFFSET },
];

const styles = StyleSheet.create({
  warning: {
    flexDirection: 'row',
    gap: 10,
    padding: space.m,
    borderWidth: 1,
    borderColor: colors.red,
    borderRadius: radius.input,
    backgroundColor: colors.errorBackground,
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
  photoSlot: { width: '47%', flexGrow: 1, maxWidth: '48.5%', aspectRatio: 1 },
  photoFrame: { flex: 1, padding: 5, overflow: 'hidden', borderRadius: 2, backgroundColor: colors.paper },
  photo: { width: '100%', height: '100%' },
  corner: {
    position: 'absolute',
    width: CORNER_SIZE,
    height: CORNER_SIZE,
    backgroundColor: colors.oak,
    transform: [{ rotate: '45deg' }],
  },
  deleteButton: {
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
  addButton: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: colors.gold,
    borderRadius: 4,
    backgroundColor: colors.paper,
  },
  fullRow: { width: '100%', minHeight: 84, flexDirection: 'row' },
});
