import { render, screen } from '@testing-library/react-native';

import { loadTranslations, setTranslations } from '@/translations/contentTranslations';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { QuizQuestion } from './QuizQuestion';

test('shows the question, answers and fun fact in the language of the app', async () => {
  setTranslations(await loadTranslations('en'));
  useLanguageStore.setState({ locale: 'en' });
  const question = {
    question: 'Първо Българско Царство',
    answers: ['Пътешественик', 'Самарското знаме'],
    correctIndex: 0,
    funFact: 'Свети Климент Охридски',
  };
  render(<QuizQuestion question={question} chosen={0} onChoose={jest.fn()} />);
  expect(screen.getByText('First Bulgarian Kingdom')).toBeTruthy();
  expect(screen.getByText('Saint Clement of Ohrid')).toBeTruthy();
  expect(screen.queryByText(/\p{Script=Cyrillic}/u)).toBeNull();
});
