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

/** A photo taken for a task. */
export interface TaskPhoto {
  siteId: number;
  taskIndex: number;
  xp: number;
  uri: string;
  /** What it has to show, and where. */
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

/** A browser's photo is its own address. A few of them would fill what the browser lets us keep. */
const isInMemory = ({ uri }: TaskPhoto) => uri.startsWith('data:');

/** Photos that wait for a network to be judged. */
let waiting: readonly WaitingPhoto[] = [];

keepOnPhone<readonly WaitingPhoto[]>({
  keys: [WAITING],
  get: () => waiting,
  set: (all) => (waiting = all),
  fromTexts: (texts) => parse(texts[WAITING], photos, []),
  toTexts: (all) => ({ [WAITING]: listText(all.filter((photo) => !isInMemory(photo))) }),
  replay: (stored, known, now) =>
    replayList([...stored, ...known.filter(isInMemory)], known, now, ({ uri }) => uri),
});

const keep = async (all: readonly WaitingPhoto[]) => {
  waiting = all;
  await saveAll().catch((error: unknown) => console.warn('Photos not kept:', error));
};

const isSameTask = (a: WaitingPhoto, b: WaitingPhoto) =>
  a.player === b.player && a.siteId === b.siteId && a.taskIndex === b.taskIndex;

/** Does the task when the photo shows what it should, and says so. Rejects when nobody could look at it. */
async function judge({ siteId, taskIndex, xp, uri, prompt, place }: TaskPhoto): Promise<void> {
  const player = signedInPlayer();
  const { verified, message } = await verifyPhoto(uri, prompt, place);
  if (signedInPlayer() !== player) return;
  const { locale, t } = useLanguageStore.getState();
  // The judge speaks Bulgarian.
  const said = locale === 'bg' ? message : undefined;
  if (!verified) return appAlert(t.nto.photoUnknown, said || t.nto.photoClearer);
  const { xpEarned } = await useNTOMissionStore
    .getState()
    .completeTask(siteId, taskIndex, xp, 'photo')
    // What has been done is done, also when the phone cannot write it down yet.
    .catch(() => ({ xpEarned: xp }));
  const won = xpEarned ? `\n+${xpEarned} XP` : '';
  appAlert(t.nto.photoConfirmed, `${said || t.nto.photoRecognised}${won}`);
}

/** From the shutter to the words for the traveller. Where nobody can look at it now, the photo waits. */
export async function handInPhoto(photo: TaskPhoto): Promise<void> {
  const player = signedInPlayer();
  try {
    await judge(photo);
  } catch (error) {
    console.warn('Photo not judged:', error);
    if (signedInPlayer() !== player) return;
    const { common, nto } = useLanguageStore.getState().t;
    if (!player || !mayAnswerLater(error)) return appAlert(common.error, nto.photoNotChecked);
    const mine = { ...photo, player };
    await keep([...waiting.filter((other) => !isSameTask(other, mine)), mine]);
    appAlert(nto.photoKept, nto.photoKeptText);
  }
}

const inTurn = oneAfterAnother();

async function handInWaiting(): Promise<void> {
  await allRead();
  const player = signedInPlayer();
  const { isTaskCompleted } = useNTOMissionStore.getState();
  for (const photo of waiting.filter((one) => one.player === player)) {
    try {
      if (!isTaskCompleted(photo.siteId, photo.taskIndex)) await judge(photo);
    } catch (error) {
      if (mayAnswerLater(error)) return;
      // The phone has thrown the picture away, or the server refuses it.
      console.warn('Photo not judged:', error);
    }
    await keep(waiting.filter(({ uri }) => uri !== photo.uri));
  }
}

afterMerge(() => inTurn(handInWaiting));
