import { z } from 'zod';
import { PaginationSchema } from '@/core/schemas';

export const WeeklyQuizTypeSchema = z.enum(['weekly', 'monthly']);

export const AnswerSchema = z.object({
  id: z.number(),
  key: z.string(),
  title: z.string(),
  isRightAnswer: z.boolean(),
});

export const QuestionSchema = z.object({
  key: z.string(),
  body: z.string(),
  answers: z.array(AnswerSchema),
});

export const WeeklyQuizSchema = z.object({
  id: z.number(),
  key: z.string(),
  type: WeeklyQuizTypeSchema,
  week: z.number().nullable(),
  title: z.string().nullable(),
  locale: z.string().nullable(),
  createdAt: z.string().nullable(),
  updatedAt: z.string().nullable(),
  publishedAt: z.string().nullable(),
  questions: z.array(QuestionSchema),
});

export const GetWeeklyQuizResponseSchema = z.object({
  time: z.string(),
  success: z.boolean(),
  data: z.array(WeeklyQuizSchema).catch([]),
  meta: z.object({ pagination: PaginationSchema }).optional(),
});

export type WeeklyQuiz = z.infer<typeof WeeklyQuizSchema>;
