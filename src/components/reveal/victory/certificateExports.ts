import { Keyboard, type View } from 'react-native';

import { captureView } from '@/services/phone/capture';
import { uploadPicture } from '@/services/server/files';
import { printToFile } from '@/services/phone/printing';
import { shareFile } from '@/services/phone/shareFile';
import { appAlert } from '@/stores/useAlertStore';
import { useAuthStore } from '@/stores/useAuthStore';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { createCertificateHtml, formatToday } from './createCertificateHtml';

/** The picture of the certificate, or null when that failed and the player has been told. */
async function captureCertificate(card: View | null): Promise<string | null> {
  const { common, victory } = useLanguageStore.getState().t;
  // Hides the cursor, which would be in the picture.
  Keyboard.dismiss();
  try {
    if (card) return await captureView(card, { format: 'png', quality: 1 });
  } catch (error) {
    console.warn('Certificate capture failed:', error);
  }
  appAlert(common.error, victory.errorCapture);
  return null;
}

export async function shareCertificate(card: View | null): Promise<void> {
  const { common, victory } = useLanguageStore.getState().t;
  const uri = await captureCertificate(card);
  if (!uri) return;
  const file = { uri, name: 'velmora.png', mimeType: 'image/png', title: victory.shareCertificate };
  // The share sheet itself tells the player about errors.
  const isOffered = await shareFile(file).catch(() => true);
  if (!isOffered) appAlert(common.error, victory.errorSharingNotAvailable);
}

export async function downloadPDF(name: string): Promise<void> {
  const { common, victory } = useLanguageStore.getState().t;
  try {
    const uri = await printToFile(createCertificateHtml(victory, name, formatToday()));
    if (!uri) return;
    const file = { uri, name: 'velmora.pdf', mimeType: 'application/pdf', title: victory.downloadPDF };
    if (!(await shareFile({ ...file, UTI: 'com.adobe.pdf' }))) appAlert('OK', victory.pdfDone + uri);
  } catch (error) {
    console.warn('PDF generation failed:', error);
    appAlert(common.error, victory.errorPDF);
  }
}

/** Uploads the certificate for a post, and returns its address, or null when that failed and the player has been told. */
export async function uploadCertificate(card: View | null): Promise<string | null> {
  const { user } = useAuthStore.getState();
  const { common, layout, share } = useLanguageStore.getState().t;
  if (!user) {
    appAlert(layout.login, share.signInFirst);
    return null;
  }
  const uri = await captureCertificate(card);
  if (!uri) return null;
  try {
    return await uploadPicture('share-images', `cert_${user.id}_${Date.now()}.png`, uri);
  } catch (error) {
    console.warn('Certificate upload failed:', error);
    appAlert(common.error, share.certificateFailed);
    return null;
  }
}
