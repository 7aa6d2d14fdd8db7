import { getBackendClient } from './backend';
import { readBase64 } from './files';
import { getFunctionErrorStatus, TOO_MANY_REQUESTS } from './functionErrors';

export interface VerifyPhotoRequest {
  /** A JPEG. Only set for photos. */
  imageBase64?: string;
  taskDescription: string;
  siteName: string;
  mediaType: 'image/jpeg' | 'text/quiz';
}

export interface VerifyPhotoResult {
  verified: boolean;
  /** Shown to the player without changes. */
  message?: string;
}

export async function requestVerification(request: VerifyPhotoRequest): Promise<VerifyPhotoResult> {
  const supabase = await getBackendClient();
  const { data, error } = await supabase.functions.invoke<VerifyPhotoResult>('verify-photo', {
    body: request,
  });
  if (error) throw error;
  return { verified: data?.verified === true, message: data?.message };
}

/** Without a network, after a server error or too many requests, the same photo can be sent again later. */
export const canRetryLater = (error: unknown): boolean =>
  (error instanceof Error && error.name === 'FunctionsFetchError') ||
  getFunctionErrorStatus(error) >= 500 ||
  getFunctionErrorStatus(error) === TOO_MANY_REQUESTS;

/** Rejects when the photo could not be checked. */
export const verifyPhoto = async (
  uri: string,
  taskDescription: string,
  siteName: string,
): Promise<VerifyPhotoResult> =>
  requestVerification({
    imageBase64: await readBase64(uri),
    taskDescription,
    siteName,
    mediaType: 'image/jpeg',
  });
