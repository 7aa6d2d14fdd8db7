/** A place to eat or to sleep near a site, from the directory or from a partner's row on the backend. */
export interface Venue {
  /** Visits and ratings are stored under it: never change it, never use it again. */
  id: string;
  name: string;
  /** "restaurant", "cafe" or "hotel" in the directory; partners bring the other kinds of business. */
  type: string;
  cuisine: string;
  description: string;
  rating: number;
  reviewCount: number;
  priceLevel: number;
  address?: string;
  phone?: string;
  hours?: string;
  tags?: string[];
  mapUrl?: string;
  distance?: string;
  image?: { uri: string };
}
