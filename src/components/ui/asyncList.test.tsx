import { fireEvent, render, screen } from '@testing-library/react-native';

import { AsyncContent } from './AsyncContent';
import { Page } from './Page';
import { Text } from './Text';
import { TileGrid } from './TileGrid';
import { useAsyncData } from './useAsyncData';

type Flower = { id: string };

const load = jest.fn<Promise<Flower[]>, []>();
const keyOf = ({ id }: Flower) => id;

function Herbarium() {
  return (
    <Page title="Хербарий" noScroll>
      <AsyncContent data={useAsyncData(load)} empty={{ text: 'Още няма цветя' }}>
        {(flowers) => (
          <TileGrid
            sections={[{ title: 'Рила', items: flowers }]}
            getKey={keyOf}
            renderTile={({ id }) => <Text>{id}</Text>}
          />
        )}
      </AsyncContent>
    </Page>
  );
}

beforeEach(() => jest.spyOn(console, 'warn').mockImplementation());

test('loads a list with the retry button after it failed', async () => {
  load
    .mockRejectedValueOnce(new Error('no network'))
    .mockResolvedValueOnce([{ id: 'Иглика' }, { id: 'Еделвайс' }, { id: 'Тинтява' }]);
  render(<Herbarium />);
  fireEvent.press(await screen.findByText('Опитай отново'));
  expect(screen.queryByText('Опитай отново')).toBeNull();
  await screen.findByText('Иглика');
  expect(screen.getByText('Тинтява')).toBeTruthy();
});

test('shows the empty state in place of an empty list', async () => {
  load.mockResolvedValueOnce([]);
  render(<Herbarium />);
  expect(await screen.findByText('Още няма цветя')).toBeTruthy();
});
