import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/ui/Icon';
import { Page } from '@/components/ui/Page';
import { Text } from '@/components/ui/Text';
import { useNewItems } from '@/stores/progress/useNewItems';
import { colors, radius, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { galleryColors } from './galleryColors';
import { CollapsibleGallerySection } from './CollapsibleGallerySection';
import { GalleryCard } from './GalleryCard';
import { useGallery } from './useGallery';

/** Phones limit how many 3D views can be open at once. */
const MODELS_AT_ONCE = 4;

/** All items that can be seen in 3D and in AR, in sections that open like drawers. */
export function ARGalleryScreen() {
  const title = useLanguageStore((state) => state.t.ar.title);
  const sections = useGallery();
  const { isNew, markSeen } = useNewItems('ar-seen-slugs');
  const [shownModels, setShownModels] = useState<readonly string[]>([]);
  const toggle = (slug: string) =>
    setShownModels((before) =>
      before.includes(slug) ? before.filter((one) => one !== slug) : [...before, slug].slice(-MODELS_AT_ONCE),
    );

  return (
    <Page title={title} icon="view-in-ar" back="back" contentStyle={styles.column} testID="gallery">
      <View style={styles.cabinet}>
        <View style={styles.crown}>
          <Icon name="3d-rotation" size={20} color={colors.goldLight} />
          <Text variant="name" color={colors.goldLight} testID="gallery-count">
            {sections.reduce((sum, { items }) => sum + items.length, 0)} AR
          </Text>
        </View>
        {sections.map(({ key, ...section }) => (
          <CollapsibleGallerySection
            key={key}
            {...section}
            isNew={({ marked, slug }) => marked && isNew(slug)}
            onOpen={markSeen}
            onClose={(slugs) => setShownModels((all) => all.filter((one) => !slugs.includes(one)))}
            renderItem={(item, isNewItem) => (
              <GalleryCard
                {...item}
                isNew={isNewItem}
                isModelShown={shownModels.includes(item.slug)}
                onToggleModel={() => toggle(item.slug)}
              />
            )}
          />
        ))}
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  column: { maxWidth: 500, paddingHorizontal: 6, paddingTop: space.xl, paddingBottom: 40 },
  cabinet: {
    gap: 6,
    paddingHorizontal: 10,
    paddingBottom: 10,
    borderRadius: radius.dialog,
    borderWidth: 2,
    borderBottomWidth: 6,
    borderColor: galleryColors.frame,
    borderBottomColor: colors.ink,
    backgroundColor: colors.ink,
  },
  crown: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    paddingTop: 10,
    paddingBottom: 2,
  },
});
