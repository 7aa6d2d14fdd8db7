import { lazy, Suspense, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Button, TextButton } from '@/components/ui/Button';
import { BottomSheet } from '@/components/ui/Dialog';
import { Icon, type IconName } from '@/components/ui/Icon';
import { PressableOpacity } from '@/components/ui/PressableOpacity';
import { IconButton } from '@/components/ui/IconButton';
import { Text } from '@/components/ui/Text';
import { Toggle } from '@/components/ui/Toggle';
import type { NTOSite } from '@/data/sites';
import { getPlayerName } from '@/rules/player';
import { requestCameraPermission } from '@/services/phone/camera';
import { captureView } from '@/services/phone/capture';
import { appAlert } from '@/stores/useAlertStore';
import { useAuthStore } from '@/stores/useAuthStore';
import { colors, withOpacity, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

import { ShareCard } from './ShareCard';
import type { ShareOptions } from './useShareOptions';
import { uploadSharePicture, useSharePost } from './useSharePost';

const ShareCamera = lazy(() => import('./ShareCamera'));

type Props = { site: NTOSite; choices: ShareOptions; onClose: () => void };

/** Posts a visit to Facebook with a picture card, with a new photo, or as text. Mount it only while it is open. */
export default function FacebookShareModal({ site, choices, onClose }: Props) {
  const t = useLanguageStore((state) => state.t);
  const tc = useTc();
  const ownName = useAuthStore((state) => getPlayerName(state.user));
  const { showName, setShowName } = choices;
  const [isCameraOpen, setCameraOpen] = useState(false);
  // The post is in Bulgarian, the picture in the player's language.
  const userName = showName ? ownName : 'Анонимен пътешественик';
  const siteName = tc(site.name);
  const card = useRef<View>(null);
  const { isBusy, post } = useSharePost(site, userName);

  const postCard = async () => {
    const picture = () =>
      uploadSharePicture({
        take: () => captureView(card.current!, { format: 'png', quality: 1, width: 1200, height: 630 }),
        name: `share_${site.id}_${Date.now()}.png`,
        notTaken: t.share.pictureNotReady,
        notUploaded: t.share.pictureNotSent,
      });
    if (await post({ xp: 50, success: t.share.visitPosted, picture })) onClose();
  };
  const postText = async () => {
    if (await post({ xp: 50, success: t.share.visitPosted })) onClose();
  };

  const openCamera = async () => {
    if (await requestCameraPermission().catch(() => false)) setCameraOpen(true);
    else appAlert(t.share.accessNeeded, t.share.cameraNeeded);
  };

  return (
    <BottomSheet onClose={onClose} testID="share-sheet">
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.head}>
          <Icon name="share" size={24} color={colors.goldDark} />
          <Text variant="heading" style={{ flex: 1 }}>
            {t.share.shareVisit}
          </Text>
          <IconButton
            icon="close"
            label={t.common.close}
            onPress={onClose}
            color={colors.oak}
            backgroundColor={withOpacity(colors.oak, 0.1)}
          />
        </View>
        <Text variant="sub" color={colors.text2}>
          {t.nto.shareOnFacebookHint}
        </Text>
        <ShareCard
          ref={card}
          siteName={siteName}
          cityName={tc(site.city)}
          userName={showName ? ownName : t.share.anonymous}
        />
        <NameSwitch isOn={showName} onChange={setShowName} />
        <WithPoints points={100}>
          <Button
            title={t.share.takePhoto}
            icon="photo-camera"
            disabled={isBusy}
            onPress={() => void openCamera()}
            testID="share-photo"
          />
        </WithPoints>
        <WithPoints points={50}>
          <Button
            title={t.share.shareWithImage}
            icon="image"
            variant="facebook"
            busy={isBusy}
            onPress={() => void postCard()}
            testID="share-card-post"
          />
        </WithPoints>
        <Button
          title={t.share.textOnly}
          icon="text-fields"
          variant="secondary"
          disabled={isBusy}
          onPress={() => void postText()}
          testID="share-text"
        />
        <TextButton title={t.share.notNow} onPress={onClose} color={colors.text2} />
      </ScrollView>
      {isCameraOpen && (
        <Suspense>
          <ShareCamera
            site={site}
            siteName={siteName}
            userName={userName}
            choices={choices}
            onClose={() => setCameraOpen(false)}
            onPosted={onClose}
          />
        </Suspense>
      )}
    </BottomSheet>
  );
}

function NameSwitch({ isOn, onChange }: { isOn: boolean; onChange: (isOn: boolean) => void }) {
  const { showName, anonymously } = useLanguageStore((state) => state.t.share);
  const label = isOn ? showName : anonymously;
  const icon: IconName = isOn ? 'person' : 'person-outline';
  return (
    // Screen readers and the keyboard reach only the switch inside.
    <PressableOpacity
      onPress={() => onChange(!isOn)}
      accessible={false}
      tabIndex={-1}
      accessibilityRole={undefined}
      style={styles.name}
    >
      <Icon name={icon} size={24} />
      <Text style={{ flex: 1 }}>{label}</Text>
      <Toggle value={isOn} onChange={onChange} label={label} testID="share-name" />
    </PressableOpacity>
  );
}

/** Shows the points that a post pays on the corner of its button. */
function WithPoints({ points, children }: { points: number; children: React.ReactNode }) {
  const pointsAbbr = useLanguageStore((state) => state.t.leaderboard.pointsAbbr);
  return (
    <View>
      {children}
      <View style={styles.bonus}>
        <Text variant="labelStrong" fixedFontSize color={colors.goldLight}>
          {`+${points} ${pointsAbbr}`}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: space.m, paddingTop: space.xs },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  name: { flexDirection: 'row', alignItems: 'center', gap: space.m, minHeight: 48 },
  bonus: {
    position: 'absolute',
    top: -8,
    right: 10,
    paddingHorizontal: space.s,
    paddingVertical: 2,
    borderRadius: 10,
    backgroundColor: colors.oak,
    pointerEvents: 'none',
  },
});
