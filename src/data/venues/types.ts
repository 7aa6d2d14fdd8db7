/** A restaurant or hotel near a site: one of the examples, or a business partner. */
export interface Venue {
  /** Visits and ratings are stored with it. Never change it, and never use it for another venue. */
  id: string;
  name: string;
  /** "restaurant", "cafe" or "hotel" in the examples. Business partners have more types. */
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
  /** What a guest has to do for the discount, in the partner's own words. */
  discountConditions?: string;
  mapUrl?: string;
  distance?: string;
  image?: { uri: string };
}
