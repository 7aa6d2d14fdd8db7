import { SCENE_VIEWER_URL } from '@/services/settings';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { links } from './links';

const INTENT =
  '#Intent;scheme=https;package=com.google.android.googlequicksearchbox;action=android.intent.action.VIEW;end;';

/** The model's address has a query of its own, so it travels as one encoded value. */
function queryOf(modelUrl: string, title: string | undefined): string {
  const values = {
    file: modelUrl,
    mode: 'ar_preferred',
    title: title || useLanguageStore.getState().t.ar.model,
    resizable: 'true',
  };
  return Object.entries(values)
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&');
}

/** Whether there can be such a viewer at all: a laptop has none. */
export const isARAvailable = (): boolean => links.leadToApps;

/** Sets a model into the room with the phone's own AR viewer, or with its page. Rejects when neither opens. */
export async function openInAR(modelUrl: string, title?: string): Promise<void> {
  const page = `${SCENE_VIEWER_URL}/scene-viewer/1.0?${queryOf(modelUrl, title)}`;
  const app = `${page.replace(/^https?:/, 'intent:')}${INTENT}`;
  try {
    await links.open((await links.canOpen(app)) ? app : page);
  } catch {
    await links.open(page);
  }
}
