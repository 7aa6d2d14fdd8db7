import { useState } from 'react';

import { GALLERY_ACCESS_DENIED, pickPicture } from '@/services/phone/pickPicture';
import { appAlert } from '@/stores/useAlertStore';

const JPEG_QUALITY = 0.8;

/** Lets the partner choose a picture from the gallery and uploads it. `upload` returns whether it succeeded. */
export function usePictureUpload(aspect: [number, number], upload: (uri: string) => Promise<boolean>) {
  const [isBusy, setBusy] = useState(false);

  async function pickAndUpload() {
    const picture = await pickPicture(aspect, JPEG_QUALITY);
    if (!picture) return;
    setBusy(true);
    if (!(await upload(picture.uri))) {
      appAlert('Грешка', 'Снимката не се качи. Проверете връзката си и опитайте отново.');
    }
  }

  const choose = () =>
    void pickAndUpload()
      .catch((error: unknown) => {
        const isAccessDenied = error instanceof Error && error.message === GALLERY_ACCESS_DENIED;
        appAlert(
          'Грешка',
          isAccessDenied ? 'Нужен е достъп до галерията.' : 'Снимката не може да бъде отворена.',
        );
      })
      .finally(() => setBusy(false));

  return { isBusy, choose };
}
