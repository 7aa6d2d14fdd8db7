import { printToFileAsync } from 'expo-print';

import type { PrintToFile } from './printing.types';

export const printToFile = (async (html) => (await printToFileAsync({ html })).uri) satisfies PrintToFile;
