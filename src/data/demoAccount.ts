/** A player with some progress, only on the local server. Development builds show the account at the login. */
export const DEMO_ACCOUNT = { email: 'demo@velmora.example', password: 'velmora' } as const;

/** A business partner with a guest house in Банско, for the business login („Бизнес партньор?"). */
export const DEMO_PARTNER_ACCOUNT = { email: 'partner@velmora.example', password: 'velmora' } as const;
