/** A price is a multiple of the service's own. */
export type Plan = [name: string, factor: number, description: string];

export const jobs: Plan[] = [
  ['Basic', 1, 'One job, up to an hour'],
  ['Standard', 1.8, 'Up to three jobs, small parts included'],
  ['Complete', 3, 'Half a day, all parts included'],
];

export const projects: Plan[] = [
  ['Small', 1, 'One day of work'],
  ['Medium', 1.9, 'Two to three days'],
  ['Large', 3.2, 'A week, with a plan drawn first'],
];

export const rooms: Plan[] = [
  ['Studio', 1, 'Up to 500 square feet'],
  ['Family home', 1.9, 'Two to three bedrooms'],
  ['Large house', 3.2, 'Four bedrooms or more'],
];

export const units: Plan[] = [
  ['One unit', 1, 'Wall unit up to 1.5 HP'],
  ['Two units', 1.8, 'Both on the same day'],
  ['Whole home', 3.4, 'Up to four units'],
];

export const pieces: Plan[] = [
  ['One piece', 1, 'A sofa, a bed or anything of that size'],
  ['Three pieces', 2.5, 'In one visit'],
];

export const bags: Plan[] = [
  ['One bag', 1, 'Up to 5 kg'],
  ['Three bags', 2.6, 'Up to 15 kg'],
];

export const lessons: Plan[] = [
  ['One lesson', 1, '60 minutes at your home'],
  ['Four lessons', 3.6, 'Once a week for a month'],
  ['Ten lessons', 8, 'With a short report at the end'],
];

export const people: Plan[] = [
  ['For one', 1, 'At your home, everything included'],
  ['For two', 1.8, 'You and a friend'],
];
