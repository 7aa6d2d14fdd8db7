import { replayList } from '@/rules/progress';
import { isNumber, isText, listOf, parse, shape } from '@/services/storage';
import { oneAfterAnother } from '@/services/tasks';
import { mayAnswerLater, verifyPhoto } from '@/services/server/verifyPhoto';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { afterMerge } from '@/stores/player/afterMerge';
import { allRead, keepOnPhone, listText, saveAll } from '@/stores/player/kept';
import { appAlert } from '@/stores/useAlertStore';
import { signedInPlayer } from '@/stores/useAuthStore';
import { useNTOMissionStore } from '@/stores/useNTOMissionStore';

export interface TaskPhoto {
  siteId: number;
  taskIndex: number;
  xp: number;
  uri: string;
  /** What the photo must show. */
  prompt: string;
  place: string;
}

interface WaitingPhoto extends TaskPhoto {
  player: string;
}

const WAITING = 'waiting-photos';

const photos = listOf(
  shape<WaitingPhoto>({
    siteId: isNumber,
    taskIndex: isNumber,
    xp: isNumber,
    uri: isText,
    prompt: isText,
    place: isText,
    player: isText,
  }),
);

/** In a browser, the address of a photo contains the photo itself. A few of them would fill the browser's storage. */
const isDataUri = ({ uri }: TaskPhoto) => uri.startsWith('data:');

/** Photos that could not be checked yet, because there was no network. */
let waiting: readonly WaitingPhoto[] = [];

keepOnPhone<readonly WaitingPhoto[]>({
  keys: [WAITING],
  get: () => waiting,
  set: (all) => (waiting = all),
  fromTexts: (texts) => parse(texts[WAITING], photos, []),
  toTexts: (all) => ({ [WAITING]: listText(all.filter((photo) => !isDataUri(photo))) }),
  replay: (stored, saved, current) =>
    replayList([...stored, ...saved.filter(isDataUri)], saved, current, ({ uri }) => uri),
});

const setWaiting = async (all: readonly WaitingPhoto[]) => {
  waiting = all;
  await saveAll().catch((error: unknown) => console.warn('Photos not kept:', error));
};

const isSameTask = (a: WaitingPhoto, b: WaitingPhoto) =>
  a.player === b.player && a.siteId === b.siteId && a.taskIndex === b.taskIndex;

/** Completes the task if the photo shows the right thing, and tells the player. Rejects when it cannot be checked. */
async function checkPhoto({ siteId, taskIndex, xp, uri, prompt, place }: TaskPhoto): Promise<void> {
  const player = signedInPlayer();
  const { verified, message } = await verifyPhoto(uri, prompt, place);
  if (signedInPlayer() !== player) return;
  const { locale, t } = useLanguageStore.getState();
  // The server answers in Bulgarian.
  const serverMessage = locale === 'bg' ? message : undefined;
  if (!verified) return appAlert(t.nto.photoUnknown, serverMessage || t.nto.photoClearer);
  const { xpEarned } = await useNTOMissionStore
    .getState()
    .completeTask(siteId, taskIndex, xp, 'photo')
    // The task counts as done even if it cannot be saved yet.
    .catch(() => ({ xpEarned: xp }));
  const reward = xpEarned ? `\n+${xpEarned} XP` : '';
  appAlert(t.nto.photoConfirmed, `${serverMessage || t.nto.photoRecognised}${reward}`);
}

/** Checks a photo and tells the player the result. Without a network, the photo is kept and checked later. */
export async function handInPhoto(photo: TaskPhoto): Promise<void> {
  const player = signedInPlayer();
  try {
    await checkPhoto(photo);
  } catch (error) {
    console.warn('Photo not judged:', error);
    if (signedInPlayer() !== player) return;
    const { common, nto } = useLanguageStore.getState().t;
    if (!player || !mayAnswerLater(error)) return appAlert(common.error, nto.photoNotChecked);
    const added = { ...photo, player };
    await setWaiting([...waiting.filter((other) => !isSameTask(other, added)), added]);
    appAlert(nto.photoKept, nto.photoKeptText);
  }
}

const enqueue = oneAfterAnother();

async function checkWaitingPhotos(): Promise<void> {
  await allRead();
  const player = signedInPlayer();
  const { isTaskCompleted } = useNTOMissionStore.getState();
  for (const photo of waiting.filter((other) => other.player === player)) {
    try {
      if (!isTaskCompleted(photo.siteId, photo.taskIndex)) await checkPhoto(photo);
    } catch (error) {
      if (mayAnswerLater(error)) return;
      // The phone has deleted the file, or the server refuses it.
      console.warn('Photo not judged:', error);
    }
    await setWaiting(waiting.filter(({ uri }) => uri !== photo.uri));
  }
}

afterMerge(() => enqueue(checkWaitingPhotos));
