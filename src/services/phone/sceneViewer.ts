import { SCENE_VIEWER_URL } from '@/services/settings';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { externalLinks } from './externalLinks';

const INTENT_SUFFIX =
  '#Intent;scheme=https;package=com.google.android.googlequicksearchbox;action=android.intent.action.VIEW;end;';

/** All values are encoded, because the URL of the model has its own query. */
function createQuery(modelUrl: string, title: string | undefined): string {
  const parameters = {
    file: modelUrl,
    mode: 'ar_preferred',
    title: title || useLanguageStore.getState().t.ar.model,
    resizable: 'true',
  };
  return Object.entries(parameters)
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&');
}

/** False in browsers. */
export const isARAvailable = (): boolean => externalLinks.canOpenApps;

/** Opens a model in Android's AR viewer, or else in its web version. Rejects when neither opens. */
export async function openInAR(modelUrl: string, title?: string): Promise<void> {
  const pageUrl = `${SCENE_VIEWER_URL}/scene-viewer/1.0?${createQuery(modelUrl, title)}`;
  const appUrl = `${pageUrl.replace(/^https?:/, 'intent:')}${INTENT_SUFFIX}`;
  try {
    await externalLinks.open((await externalLinks.canOpen(appUrl)) ? appUrl : pageUrl);
  } catch {
    await externalLinks.open(pageUrl);
  }
}
