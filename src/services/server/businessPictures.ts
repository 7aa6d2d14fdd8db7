import { cdnImage } from '@/services/media';
import { BACKEND_URL } from '@/services/settings';

const STORED = `${BACKEND_URL}/storage/v1/object/public/business-photos/`;

/**
 * A partner's picture, if it comes from our own storage or from the media set. Another address would tell its owner who
 * is looking.
 */
export const businessPicture = (address: string): { uri: string } | undefined =>
  address.startsWith(STORED)
    ? { uri: address }
    : address.startsWith('assets/images/venues/')
      ? cdnImage(address, 720)
      : undefined;
