/** A player who has been around, on the local server only. The README and the login screen of a development build show it. */
export const DEMO_ACCOUNT = { email: 'demo@velmora.example', password: 'velmora' } as const;

/** Who keeps a guest house in Банско: signs in behind „Бизнес партньор?". */
export const DEMO_PARTNER = { email: 'partner@velmora.example', password: 'velmora' } as const;
