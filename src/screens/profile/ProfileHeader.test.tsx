import { render, screen } from '@testing-library/react-native';

import { useAuthStore, type UserProfile } from '@/stores/useAuthStore';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { useShopStore } from '@/stores/useShopStore';

import { ProfileHeader } from './ProfileHeader';

const guest = { isAuthenticated: false, user: null };
const loading = { isAuthenticated: true, user: null };
const member = { isAuthenticated: true, user: { display_name: '', xp: 0 } as UserProfile };

test.each([
  ['a guest', guest, 5000, 0, 'Историк', /^2 ?000 \/ 4 ?000 XP/],
  ['a newcomer', member, 0, 0, 'Турист', /^0 \/ 300 XP/],
  ['what an account has won without a network', member, 5000, 0, 'Историк', /^2 ?000 \/ 4 ?000 XP/],
  ['an account that is still loading', loading, 5000, 0, 'Историк', /^2 ?000 \/ 4 ?000 XP/],
  ['an account with spent points', member, 1200, 900, 'Пътешественик', /^0 \/ 700 XP до "Изследовател"$/],
  ['a guest with spent points', guest, 1200, 900, 'Пътешественик', /^0 \/ 700 XP до "Изследовател"$/],
  ['the highest level', member, 60_000, 0, 'Легенда', /^60 ?000 \/ 60 ?000 XP$/],
])('shows the level of %s', (_, account, totalXP, spentPoints, title, xp) => {
  useAuthStore.setState(account);
  useNTOVisitStore.setState({ totalXP });
  useShopStore.setState({ spentPoints });
  render(<ProfileHeader />);
  expect(screen.getByTestId('player-name')).toHaveTextContent('Пътешественик');
  expect(screen.getAllByText(title)).not.toHaveLength(0);
  expect(screen.getByTestId('xp')).toHaveTextContent(xp);
});
