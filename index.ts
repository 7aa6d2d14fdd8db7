// The frame and the first screen come with the start itself. As routes alone, each would be fetched in its turn.
import 'expo-router/entry';
import '@/services/browserStorage';
import '@/components/shell/retryBundleChunks';
import '@/app/_layout';
import '@/app/index';
