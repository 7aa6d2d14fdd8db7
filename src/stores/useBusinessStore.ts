import { create } from 'zustand';

import * as businesses from '@/services/server/businesses';
import type { Business, BusinessPhoto, BusinessRating, NewBusiness } from '@/services/server/businesses';
import { getSignedInPartnerId } from '@/services/server/partnerAccount';

import { addPlayerResetListener } from './player/playerData';

export type { Business, BusinessPhoto, BusinessRating };

interface BusinessState {
  business: Business | null;
  /** In display order. */
  photos: readonly BusinessPhoto[];
  /** The newest first. */
  ratings: readonly BusinessRating[];
  /** 0 without ratings. */
  avgRating: number;
  ratingCount: number;
  isLoading: boolean;
  /** The listing could not be loaded, so it is unknown whether there is one. */
  hasFailed: boolean;

  initialize(userId: string): Promise<void>;
  /** Resolves to false when no partner is signed in or the listing could not be created. */
  register(about: NewBusiness): Promise<boolean>;
  /** Rejects with the error of the backend. */
  updateProfile(changes: Partial<Business>): Promise<void>;
  /** Resolves to null when the gallery is full or the upload failed. */
  uploadPhoto(uri: string): Promise<string | null>;
  uploadLogo(uri: string): Promise<boolean>;
  deletePhoto(photoId: string): Promise<boolean>;
  fetchRatings(): Promise<void>;
  reset(): void;
}

const NO_LISTING = {
  business: null,
  photos: [],
  ratings: [],
  avgRating: 0,
  ratingCount: 0,
  isLoading: false,
  hasFailed: false,
} as const;

export const MAX_PHOTOS = 6;
const DEFAULT_DISCOUNT = 10;
const PHOTO_FORMAT = { width: 1600, aspect: 4 / 3 };
const LOGO_FORMAT = { width: 640, aspect: 1 };

const warn = (what: string) => (error: unknown) => console.warn(`[BusinessStore] ${what}:`, error);

/** The listing of the business partner who is signed in. */
export const useBusinessStore = create<BusinessState>()((set, get) => {
  /** The partner whose listing was requested last. Answers for another one are ignored. */
  let owner = '';
  // The new partner may have requested their listing before the last player's data is reset.
  addPlayerResetListener((newPlayer) => {
    if (owner !== newPlayer) get().reset();
  });

  return {
    ...NO_LISTING,

    initialize: async (userId) => {
      owner = userId;
      // The last partner's listing must disappear even if the request fails.
      const isSame = get().business?.owner_id === userId;
      set({ ...(!isSame && NO_LISTING), isLoading: true, hasFailed: false });
      try {
        const business = await businesses.loadBusiness(userId);
        if (owner !== userId) return;
        set(business ? { business } : NO_LISTING);
        if (!business) return;
        const [photos, average] = await Promise.all([
          businesses.loadBusinessPhotos(business.id).catch(() => []),
          businesses.loadBusinessAverage(business.id).catch(() => ({ avgRating: 0, ratingCount: 0 })),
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
      const userId = await getSignedInPartnerId();
      if (!userId) return false;
      const business = await businesses
        .createBusiness(userId, {
          ...about,
          description: description || null,
          nto_id: nto_id || null,
          discount_percent: discount_percent || DEFAULT_DISCOUNT,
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
      if (!business || photos.length >= MAX_PHOTOS) return null;
      try {
        const name = `${business.id}/${Date.now()}.jpg`;
        const photo_url = await businesses.uploadBusinessPicture(name, uri, PHOTO_FORMAT);
        const photo = await businesses.addBusinessPhoto({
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
        const hero_image_url = await businesses.uploadBusinessPicture(name, uri, LOGO_FORMAT);
        await get().updateProfile({ hero_image_url });
      } catch (error) {
        warn('logo not changed')(error);
        return false;
      }
      const before = business.hero_image_url;
      if (before) businesses.deleteBusinessPictureFile(before).catch(warn('old logo not removed'));
      return true;
    },

    deletePhoto: async (photoId) => {
      const photo = get().photos.find(({ id }) => id === photoId);
      try {
        await businesses.removeBusinessPhoto(photoId);
      } catch (error) {
        warn('photo not deleted')(error);
        return false;
      }
      set({ photos: get().photos.filter(({ id }) => id !== photoId) });
      if (photo) businesses.deleteBusinessPictureFile(photo.photo_url).catch(warn('picture not removed'));
      return true;
    },

    fetchRatings: async () => {
      const { business } = get();
      if (!business) return;
      const ratings = await businesses.loadBusinessRatings(business.id).catch(() => []);
      if (get().business?.id === business.id) set({ ratings });
    },

    reset: () => {
      owner = '';
      set(NO_LISTING);
    },
  };
});
