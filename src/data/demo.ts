/** The traveller of the sample data (supabase/seed.sql), for whoever works on the app. */
export const DEMO = { email: 'demo@velmora.example', password: 'velmora' } as const;
