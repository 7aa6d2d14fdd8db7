import { readPictureBytes } from '@/services/phone/readPictureBytes';
import type { PictureWidthAndAspect } from '@/services/phone/readPictureBytes.types';

import { getBackendClient } from './backend';
import type { Database } from './database.types';
import { uploadBytes } from './files';

type Tables = Database['public']['Tables'];

/** The listing of a partner. Each account has one at most. Players see it after it has been verified. */
export type Business = Tables['businesses']['Row'];
export type BusinessPhoto = Tables['business_photos']['Row'];
/** An anonymous rating by a player. */
export type BusinessRating = Tables['business_ratings']['Row'];

export type NewBusiness = Pick<Business, 'name' | 'type' | 'city' | 'address' | 'discount_percent'> & {
  description?: string | null;
  nto_id?: number | null;
};

const BUCKET = 'business-photos';
/** The Postgres error code for a unique constraint. */
const UNIQUE_VIOLATION = '23505';

/** Null when the account has no listing. A failed request throws. */
export async function loadBusiness(ownerId: string): Promise<Business | null> {
  const supabase = await getBackendClient();
  const { data, error } = await supabase.from('businesses').select('*').eq('owner_id', ownerId).maybeSingle();
  if (error) throw new Error(error.message);
  return data;
}

/** Returns the existing listing if there is one, because the response of an earlier attempt may have been lost. */
export async function createBusiness(ownerId: string, details: NewBusiness): Promise<Business | null> {
  const supabase = await getBackendClient();
  const { data, error } = await supabase
    .from('businesses')
    .insert({ owner_id: ownerId, ...details })
    .select()
    .single();
  if (error?.code === UNIQUE_VIOLATION) return loadBusiness(ownerId);
  if (error) throw new Error(error.message);
  return data;
}

/** Returns the updated row, because the server marks it as unverified after some changes. */
export async function changeBusiness(id: string, changes: Tables['businesses']['Update']): Promise<Business> {
  const supabase = await getBackendClient();
  const { data, error } = await supabase
    .from('businesses')
    .update({ ...changes, updated_at: new Date().toISOString() })
    .eq('id', id)
    .select()
    .single();
  if (error) throw error;
  return data;
}

export async function loadBusinessPhotos(businessId: string): Promise<BusinessPhoto[]> {
  const supabase = await getBackendClient();
  const { data, error } = await supabase
    .from('business_photos')
    .select('*')
    .eq('business_id', businessId)
    .order('sort_order');
  if (error) throw error;
  return data;
}

export async function loadBusinessRatings(businessId: string): Promise<BusinessRating[]> {
  const supabase = await getBackendClient();
  const { data, error } = await supabase
    .from('business_ratings')
    .select('*')
    .eq('business_id', businessId)
    .order('created_at', { ascending: false });
  if (error) throw error;
  return data;
}

export async function loadBusinessAverage(
  businessId: string,
): Promise<{ avgRating: number; ratingCount: number }> {
  const supabase = await getBackendClient();
  const { data } = await supabase.rpc('get_business_avg_rating', { p_business_id: businessId });
  const [summary] = data ?? [];
  return { avgRating: summary?.avg_rating ?? 0, ratingCount: summary?.rating_count ?? 0 };
}

/** Returns the URL of the uploaded picture. */
export async function uploadBusinessPicture(
  name: string,
  uri: string,
  shape: PictureWidthAndAspect,
): Promise<string> {
  const bytes = await readPictureBytes(uri, 'image/jpeg', shape);
  return uploadBytes(BUCKET, name, bytes, { upsert: false });
}

/** Deletes the file, because it would stay publicly available at its URL. */
export async function deleteBusinessPictureFile(address: string): Promise<void> {
  const name = address.split(`/${BUCKET}/`)[1];
  if (name) await (await getBackendClient()).storage.from(BUCKET).remove([name]);
}

export async function addBusinessPhoto(photo: Tables['business_photos']['Insert']): Promise<BusinessPhoto> {
  const supabase = await getBackendClient();
  const { data, error } = await supabase.from('business_photos').insert(photo).select().single();
  if (error) throw error;
  return data;
}

export async function removeBusinessPhoto(id: string): Promise<void> {
  const supabase = await getBackendClient();
  const { error } = await supabase.from('business_photos').delete().eq('id', id);
  if (error) throw error;
}
