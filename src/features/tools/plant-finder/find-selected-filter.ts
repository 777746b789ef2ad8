import type { Category } from '@/features/home/schemas';
import type { Tag } from './schemas';

type Choice = { categories: Category[]; tags: Tag[]; key: string; value: string };

/** What a chosen value stands for; nothing when the server no longer has it. */
export function findSelectedFilter({ categories, tags, key, value }: Choice): { title: string } | undefined {
  return key === 'category'
    ? categories.find(({ id }) => String(id) === value)
    : tags.find((tag) => tag.key === key)?.tagValues?.find((tagValue) => tagValue.key === value);
}
