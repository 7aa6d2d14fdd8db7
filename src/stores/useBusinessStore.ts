import { create } from 'zustand';

import * as businesses from '@/services/server/businesses';
import type { Business, BusinessPhoto, BusinessRating, NewBusiness } from '@/services/server/businesses';
import { signedInPartner } from '@/services/server/partnerAccount';

import { onPlayerLeaves } from './player/playerData';

export type { Business, BusinessPhoto, BusinessRating };

interface BusinessState {
  business: Business | null;
  /** In their order. */
  photos: readonly BusinessPhoto[];
  /** Newest first. */
  ratings: readonly BusinessRating[];
  /** 0 without ratings. */
  avgRating: number;
  ratingCount: number;
  isLoading: boolean;
  /** The last look for a listing got no answer: whether there is one is not known. */
  hasFailed: boolean;

  initialize(userId: string): Promise<void>;
  /** False when nobody is signed in or the listing could not be made. */
  register(about: NewBusiness): Promise<boolean>;
  /** Rejects with the backend's own words. */
  updateProfile(changes: Partial<Business>): Promise<void>;
  /** Null when the gallery is full or the picture did not arrive. */
  uploadPhoto(uri: string): Promise<string | null>;
  uploadLogo(uri: string): Promise<boolean>;
  deletePhoto(photoId: string): Promise<boolean>;
  fetchRatings(): Promise<void>;
  reset(): void;
}

const NOTHING = {
  business: null,
  photos: [],
  ratings: [],
  avgRating: 0,
  ratingCount: 0,
  isLoading: false,
  hasFailed: false,
} as const;

export const MOST_PHOTOS = 6;
const DISCOUNT = 10;
const PHOTO = { width: 1600, aspect: 4 / 3 };
const LOGO = { width: 640, aspect: 1 };

const warn = (what: string) => (error: unknown) => console.warn(`[BusinessStore] ${what}:`, error);

/** The listing of the partner who is signed in. */
export const useBusinessStore = create<BusinessState>()((set, get) => {
  /** Whose listing was asked for last: an answer for somebody else comes too late. */
  let owner = '';
  // A partner asks for the listing at once, often before the phone has done with the player before.
  onPlayerLeaves((newcomer) => {
    if (owner !== newcomer) get().reset();
  });

  return {
    ...NOTHING,

    initialize: async (userId) => {
      owner = userId;
      // Nobody meets the listing of the partner before them, whatever the network does.
      const isSame = get().business?.owner_id === userId;
      set({ ...(!isSame && NOTHING), isLoading: true, hasFailed: false });
      try {
        const business = await businesses.findBusiness(userId);
        if (owner !== userId) return;
        set(business ? { business } : NOTHING);
        if (!business) return;
        const [photos, average] = await Promise.all([
          businesses.photosOf(business.id).catch(() => []),
          businesses.averageOf(business.id).catch(() => ({ avgRating: 0, ratingCount: 0 })),
        ]);
        if (owner === userId) set({ photos, ...average });
      } catch (error) {
        warn('not found')(error);
        if (owner === userId) set({ hasFailed: true });
      } finally {
        if (owner === userId) set({ isLoading: false });
      }
    },

    register: async ({ description, nto_id, discount_percent, ...about }) => {
      const userId = await signedInPartner();
      if (!userId) return false;
      const business = await businesses
        .createBusiness(userId, {
          ...about,
          description: description || null,
          nto_id: nto_id || null,
          discount_percent: discount_percent || DISCOUNT,
        })
        .catch(warn('not registered'));
      if (!business) return false;
      set({ business });
      return true;
    },

    updateProfile: async (changes) => {
      const { business } = get();
      if (!business) return;
      const changed = await businesses.changeBusiness(business.id, changes).catch((error: unknown) => {
        warn('updateProfile error')(error);
        throw error;
      });
      if (get().business?.id === changed.id) set({ business: changed });
    },

    uploadPhoto: async (uri) => {
      const { business, photos } = get();
      if (!business || photos.length >= MOST_PHOTOS) return null;
      try {
        const name = `${business.id}/${Date.now()}.jpg`;
        const photo_url = await businesses.uploadBusinessPicture(name, uri, PHOTO);
        const photo = await businesses.addPhoto({
          business_id: business.id,
          photo_url,
          sort_order: get().photos.length,
        });
        set({ photos: [...get().photos, photo] });
        return photo_url;
      } catch (error) {
        warn('photo not added')(error);
        return null;
      }
    },

    uploadLogo: async (uri) => {
      const { business } = get();
      if (!business) return false;
      try {
        const name = `${business.id}/logo_${Date.now()}.jpg`;
        const hero_image_url = await businesses.uploadBusinessPicture(name, uri, LOGO);
        await get().updateProfile({ hero_image_url });
      } catch (error) {
        warn('logo not changed')(error);
        return false;
      }
      const before = business.hero_image_url;
      if (before) businesses.removeBusinessPicture(before).catch(warn('old logo not removed'));
      return true;
    },

    deletePhoto: async (photoId) => {
      const photo = get().photos.find(({ id }) => id === photoId);
      try {
        await businesses.removePhoto(photoId);
      } catch (error) {
        warn('photo not deleted')(error);
        return false;
      }
      set({ photos: get().photos.filter(({ id }) => id !== photoId) });
      if (photo) businesses.removeBusinessPicture(photo.photo_url).catch(warn('picture not removed'));
      return true;
    },

    fetchRatings: async () => {
      const { business } = get();
      if (!business) return;
      const ratings = await businesses.ratingsOf(business.id).catch(() => []);
      if (get().business?.id === business.id) set({ ratings });
    },

    reset: () => {
      owner = '';
      set(NOTHING);
    },
  };
});
