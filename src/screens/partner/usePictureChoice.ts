import { useState } from 'react';

import { NO_GALLERY, pickPicture } from '@/services/phone/gallery';
import { appAlert } from '@/stores/useAlertStore';

const QUALITY = 0.8;

/** Lets a partner choose a picture and sends it off. `send` answers whether it has arrived. */
export function usePictureChoice(aspect: [number, number], send: (uri: string) => Promise<boolean>) {
  const [isBusy, setBusy] = useState(false);

  async function pickAndSend() {
    const picture = await pickPicture(aspect, QUALITY);
    if (!picture) return;
    setBusy(true);
    if (!(await send(picture.uri))) {
      appAlert('Грешка', 'Снимката не се качи. Проверете връзката си и опитайте отново.');
    }
  }

  const choose = () =>
    void pickAndSend()
      .catch((error: unknown) => {
        const isClosed = error instanceof Error && error.message === NO_GALLERY;
        appAlert('Грешка', isClosed ? 'Нужен е достъп до галерията.' : 'Снимката не може да бъде отворена.');
      })
      .finally(() => setBusy(false));

  return { isBusy, choose };
}
