/*
 * Holds the three services that customers can apply for, each with its texts, pictures, questions
 * and application form. The forms and the long insurance terms come from their own modules. The
 * records differ in shape: service 1 has its questions and form as JSON text but its banners as an
 * array, while service 3 has only its banners as text. Service 2 has no bannersUrl, an empty list
 * of questions and null as its terms. Code that reads a service must therefore check for text
 * before it uses a list, and must cope with missing banners and terms. The demo applications refer
 * to the ids 1, 2 and 3, so these have to stay as they are.
 */
import type { ZavitoService } from '@/features/operator-services/types';
import { type Item, Records } from '../../core/records';
import { carInsuranceForm, fibreForm, smartHomeForm } from './forms';
import { insuranceTerms } from './insuranceTerms';

/**
 * A service as it is stored: what the app knows of it, plus the day it was added, written as a
 * plain date without a time, such as 2026-11-02.
 */
export type OperatorService = Item & ZavitoService & { dateAdded: string };

/** Lists may come as JSON text. The three services have both, so that the app meets both. */
export const operatorServices = new Records<OperatorService>('operatorServices', [
  {
    id: 1,
    name: 'Home Fibre Internet',
    companyName: 'Kilat Fibre',
    description:
      'Fast and steady internet for the whole family, from 100 Mbps to 1 Gbps. A technician brings the router, lays the cable where you want it and stays until every room is online.',
    dateAdded: '2026-11-02',
    bannerUrl: '/pictures/operator-services/home-fibre.webp',
    bannersUrl: [
      '/pictures/operator-services/home-fibre.webp',
      '/pictures/operator-services/fibre-for-everyone.webp',
      '/pictures/operator-services/fibre-visit.webp',
    ],
    QAnswer: JSON.stringify([
      {
        question: 'How long does it take until I am online?',
        answer: 'Usually three working days after your application has been approved.',
      },
      {
        question: 'Can I keep my phone number?',
        answer: 'Yes. Please mention it in your application.',
      },
      { question: 'Is there a contract?', answer: 'Twelve months. After that you can leave every month.' },
    ]),
    fields: JSON.stringify(fibreForm),
    termsConditionText:
      'The monthly fee starts on the day of the installation. The router remains the property of Kilat Fibre.',
  },
  {
    id: 2,
    name: 'Smart Home Starter Set',
    companyName: 'Kilat Fibre',
    description: 'Lamps, a door lock and a camera that you control from your phone, installed in one visit.',
    dateAdded: '2026-12-10',
    bannerUrl: '/pictures/operator-services/smart-home.webp',
    QAnswer: [],
    fields: smartHomeForm,
    termsConditionText: null,
  },
  {
    id: 3,
    name: 'Car Insurance with Road Tax',
    companyName: 'Payung Insurance',
    description:
      'Renew insurance and road tax together and drive on without queuing. Includes help on the road at any hour, everywhere in Malaysia and Brunei.',
    dateAdded: '2026-10-15',
    bannersUrl: JSON.stringify([
      '/pictures/operator-services/car-insurance.webp',
      '/pictures/operator-services/help-on-the-road.webp',
    ]),
    bannerUrl: '/pictures/operator-services/car-insurance.webp',
    QAnswer: [
      {
        question: 'Do I keep my no-claim discount?',
        answer: 'Yes, when you upload your current policy.',
      },
    ],
    fields: carInsuranceForm,
    termsConditionText: insuranceTerms,
  },
]);
