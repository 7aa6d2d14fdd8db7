/** The public part of a player's profile. */
export interface PublicPlayer {
  id: string;
  display_name: string;
  avatar_url: string | null;
  level: number;
}

export interface LeaderboardRow extends PublicPlayer {
  rank: number;
  points: number;
  visits: number;
  isCurrentUser: boolean;
}

const PODIUM = [
  { color: '#FFD700', medal: '🥇' },
  { color: '#C0C0C0', medal: '🥈' },
  { color: '#CD7F32', medal: '🥉' },
] as const;

export const getRankColor = (rank: number): string => PODIUM[rank - 1]?.color ?? '#8D6E63';

export const getRankEmoji = (rank: number): string => PODIUM[rank - 1]?.medal ?? String(rank);

/** In the phone's time zone. */
export const daysLeftInMonth = (now: Date): number =>
  new Date(now.getFullYear(), now.getMonth() + 1, 0).getDate() - now.getDate();
