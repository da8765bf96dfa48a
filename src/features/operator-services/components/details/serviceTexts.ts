import { safeParse } from '@/core/utils/safeParse';
import type { ServiceFaq } from '@/features/services/types';
import type { ZavitoService } from '../../types';

/** Each picture once. The main one is shown only when there are no others. */
export function getBanners({ bannersUrl, bannerUrl }: ZavitoService): string[] {
  const banners = safeParse(bannersUrl).filter((url) => typeof url === 'string' && url !== '');
  return banners.length > 0 ? [...new Set(banners as string[])] : [bannerUrl ?? ''].filter(Boolean);
}

/** Without those that lack a question or an answer. */
export function getQuestions({ QAnswer }: ZavitoService): ServiceFaq[] {
  return safeParse<{ question?: QuestionText; answer?: QuestionText }>(QAnswer)
    .map(({ question, answer }, index) => ({
      id: index + 1,
      question: textOf(question),
      answer: textOf(answer),
    }))
    .filter(({ question, answer }) => question && answer);
}

type QuestionText = string | number | null;

const textOf = (value: QuestionText | undefined) => String(value ?? '').trim();
