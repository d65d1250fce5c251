import { cast, types } from 'mobx-state-tree';
import { type ApiResult, readReply } from '../gateway/Api';
import { exchange } from '../gateway/exchange';
import { settings } from '../settings';
import { withEnvironment } from './environment';
import { fitting, text } from './records';
import { type StoreOutcome, written } from './secureLoad';

export const CharacterModel = types.model('Character', {
  id: types.identifierNumber,
  name: text,
  status: text,
  image: text,
});

/** The list of the demonstration screens. */
export const CharacterStoreModel = types
  .model('CharacterStore', { characters: types.array(CharacterModel) })
  .extend(withEnvironment)
  .actions(self => ({
    saveCharacters(characters: unknown) {
      self.characters = cast(fitting(types.array(CharacterModel), characters));
    },
  }))
  .actions(self => ({
    async getCharacters(): Promise<StoreOutcome> {
      const result = await requestCharacters();
      if (self.environment.session.ended) return { ended: 'overtaken' };
      if (result.kind !== 'ok' || !('characters' in result)) return { ended: 'failed' };
      return written(settings.sampleCharacterListUrl, () => self.saveCharacters(result.characters));
    },
  }));

async function requestCharacters(): Promise<ApiResult<{ characters: unknown }>> {
  const reply = await exchange({ url: `${settings.sampleCharacterListUrl}?amount=50` });
  return readReply(reply, body => ({
    kind: 'ok',
    characters: (body as { results: unknown }).results,
  }));
}
