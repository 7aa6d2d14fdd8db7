import { fireEvent, render, screen } from '@testing-library/react-native';

import { CollectionTile } from './CollectionTile';
import { Loaded } from './Loaded';
import { Page } from './Page';
import { TileGrid } from './TileGrid';
import { useLoaded } from './useLoaded';

type Flower = { id: string; won: boolean };

const load = jest.fn<Promise<Flower[]>, []>();
const keyOf = ({ id }: Flower) => id;

function Herbarium() {
  return (
    <Page title="Хербарий" still>
      <Loaded of={useLoaded(load)} empty={{ text: 'Още няма цветя' }}>
        {(flowers) => (
          <TileGrid
            sections={[{ title: 'Рила', items: flowers }]}
            keyOf={keyOf}
            renderTile={({ id, won }) => <CollectionTile picture={1} name={id} locked={!won} isNew={won} />}
          />
        )}
      </Loaded>
    </Page>
  );
}

beforeEach(() => jest.spyOn(console, 'warn').mockImplementation());

test('a collection that fails to load comes with the second try', async () => {
  load.mockRejectedValueOnce(new Error('no network')).mockResolvedValueOnce([
    { id: 'Иглика', won: true },
    { id: 'Еделвайс', won: false },
    { id: 'Тинтява', won: false },
  ]);
  render(<Herbarium />);
  fireEvent.press(await screen.findByText('Опитай отново'));
  expect(screen.queryByText('Опитай отново')).toBeNull();
  await screen.findByText('Иглика');
  expect(screen.getByText('Тинтява')).toBeTruthy();
  expect(screen.getAllByText('NEW')).toHaveLength(1);
});

test('an empty one says what could be there', async () => {
  load.mockResolvedValueOnce([]);
  render(<Herbarium />);
  expect(await screen.findByText('Още няма цветя')).toBeTruthy();
});
