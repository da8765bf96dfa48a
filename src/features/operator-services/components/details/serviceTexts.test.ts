import type { ZavitoService } from '../../types';
import { getBanners, getQuestions } from './serviceTexts';

const service: ZavitoService = { id: 1, name: 'Fibre', bannerUrl: 'main' };

test.each([
  [
    ['b', '', 'a', 7, 'b'],
    ['b', 'a'],
  ],
  ['["b","a"]', ['b', 'a']],
  [[], ['main']],
  ['["b"', ['main']],
  [undefined, ['main']],
])('of the banners %j these are shown: %j', (bannersUrl, banners) => {
  expect(getBanners({ ...service, bannersUrl: bannersUrl as string[] })).toEqual(banners);
});

test('a service may have no banner and no questions at all', () => {
  expect(getBanners({ ...service, bannerUrl: undefined })).toEqual([]);
  expect(getQuestions(service)).toEqual([]);
});

test('only questions with an answer are shown', () => {
  const QAnswer = [
    { question: ' How long? ', answer: 'A week.' },
    { question: 'Why?', answer: ' ' },
    { question: 'How many?', answer: 3 },
  ];
  const shown = [
    { id: 1, question: 'How long?', answer: 'A week.' },
    { id: 3, question: 'How many?', answer: '3' },
  ];
  expect(getQuestions({ ...service, QAnswer })).toEqual(shown);
  expect(getQuestions({ ...service, QAnswer: JSON.stringify(QAnswer) })).toEqual(shown);
});
