import { cdnImage } from '@/services/media';
import { BACKEND_URL } from '@/services/settings';

const BUSINESS_STORAGE_URL = `${BACKEND_URL}/storage/v1/object/public/business-photos/`;

/**
 * The picture of a partner, if it is in our own storage or among the app's media. Pictures from other servers are not
 * loaded, because their owners would see who views the page.
 */
export const getBusinessPicture = (address: string): { uri: string } | undefined => {
  if (address.startsWith(BUSINESS_STORAGE_URL)) return { uri: address };
  return address.startsWith('assets/images/venues/') ? cdnImage(address, 720) : undefined;
};
