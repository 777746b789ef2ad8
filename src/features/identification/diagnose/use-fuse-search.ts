import Fuse, { type IFuseOptions } from 'fuse.js';
import { useState } from 'react';

/** Finds records by roughly what was typed, best match first. No query finds all of them, and so does a new list. */
export function useFuseSearch<Item>(list: Item[], options: IFuseOptions<Item>) {
  const [found, setFound] = useState({ list, items: list });
  const index = new Fuse(list, options);

  const search = (query: string) =>
    setFound({ list, items: query === '' ? list : index.search(query).map(({ item }) => item) });

  return { result: found.list === list ? found.items : list, search };
}
