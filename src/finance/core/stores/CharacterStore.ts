import { cast, type SnapshotIn, types } from 'mobx-state-tree';
import { recordOf } from '../../../common/reading';
import { exchange } from '../gateway/exchange';
import { settings } from '../settings';
import { withEnvironment } from './environment';
import { fitting, text } from './records';
import { readWhole, type StoreOutcome } from './secureLoad';

export const CharacterModel = types.model('Character', {
  id: types.identifierNumber,
  name: text,
  status: text,
  image: text,
});

const CharactersModel = types.array(CharacterModel);

/** The list of the demonstration screens. */
export const CharacterStoreModel = types
  .model('CharacterStore', { characters: CharactersModel })
  .extend(withEnvironment)
  .actions(self => ({
    saveCharacters(characters: SnapshotIn<typeof CharactersModel>) {
      self.characters = cast(characters);
    },
  }))
  .actions(self => ({
    async getCharacters(): Promise<StoreOutcome> {
      const url = settings.sampleCharacterListUrl;
      const reply = await exchange({ url: `${url}?amount=50` });
      if (self.environment.session.ended) return { ended: 'overtaken' };
      const read = () => fitting(CharactersModel, recordOf(reply.data)?.results);
      const brought = reply.ok ? readWhole(url, read) : undefined;
      if (!brought) return { ended: 'failed' };
      self.saveCharacters(brought.records);
      return { ended: 'done' };
    },
  }));
