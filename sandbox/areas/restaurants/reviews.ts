/*
 * Holds the reviews of the restaurants and answers the two calls that read them. While the module
 * loads, writeReviews fills the store for each restaurant, oldest review first, and the later
 * reads depend on that order. Both calls go through reviewsOf, which picks the reviews of one
 * restaurant that the reader may see and turns them round. The first call counts them by stars,
 * the second filters and pages them, and toReply gives each one the form that the app expects.
 */
import type {
  RestaurantRatingSummary,
  RestaurantReview,
  ReviewedMenuItem,
} from '@/features/restaurant/types';
import { call, paged } from '../../core/calls';
import { daysFromNow } from '../../core/dates';
import { type Item, Records } from '../../core/records';
import { dishes, menuOf } from '../menus/dishes';
import { type Restaurant, restaurants } from './restaurants';
import { reviewTags } from './reviewTags';

/** With a `userId` it was written in the app, and only its author sees it. */
type Review = Item & {
  restaurantId: number;
  name: string;
  rating: number;
  date: string;
  review: string | null;
  merchantReply: string | null;
  /**
   * Ids in reviewTags. toReply looks up the name and icon of each when it answers.
   */
  tagIds: number[];
  menuIds: number[];
  images: string[];
};

/**
 * Generated reviews are added without a userId, so they are the ones that every reader gets.
 */
export const reviews = new Records<Review>('reviews');

const writers = [
  'Nurul Huda',
  'Wei Ling',
  'Arjun Pillai',
  'Farah Idris',
  'Jason Lau',
  'Siti Aminah',
  'Kavitha Raj',
  'Hakim Zain',
  'Mei Yee',
  'Dayang Nur',
  'Daniel Anak Jugah',
  'Aisyah Karim',
  'Ravi Chandran',
];

/**
 * The keys must cover every rating that writeReviews can give, 2 to 5, because it reads a text
 * from the list without a check. A text may hold {dish} once: replace changes just the first one.
 */
const remarks: Record<number, string[]> = {
  5: [
    'The {dish} tastes like home. We order it every week.',
    'Still hot when it came, and the portion fed two of us.',
    'Best {dish} this side of the river. Don’t skip the extras.',
    'Neatly packed, nothing spilled, everything fresh.',
    'My children fought over the last bite of the {dish}.',
  ],
  4: [
    'Very good {dish}. A little more heat would make it perfect.',
    'Friendly people and honest prices. The rider needed a while to find us.',
    'Good as always.',
  ],
  3: ['The {dish} was fine, the drink had lost its ice on the way.', 'Tasty, but smaller than last time.'],
  2: ['The {dish} arrived cold.', 'Half an hour late, and one sauce was missing.'],
};

/**
 * Keyed by restaurant id. Reviews of a restaurant that is not listed have no pictures.
 */
const photos: Record<number, string> = {
  42: 'nasi-lemak-for-two',
  44: 'rainy-day-soup',
  46: 'kek-lapis-box',
  50: 'roti-breakfast',
  51: 'satay-evening',
  55: 'laksa-lunch',
  56: 'dim-sum-family',
  59: 'late-night-burger',
};

// Runs at load, so the constants that writeReviews reads have to stand above this line. The
// function itself may stand below.
for (const restaurant of restaurants.all()) writeReviews(restaurant);

/** One order in three has a review. A few are bad; the others keep the average right. */
function writeReviews({ id, avgRating, deliveredOrdersCount }: Restaurant): void {
  // A restaurant with delivered orders needs at least one dish here, as every review picks one by
  // index.
  const menu = menuOf(id);
  const photo = photos[id];
  // May be a fraction: 10 orders give 3.33, and the loop then writes four reviews, index 0 to 3.
  const count = deliveredOrdersCount / 3;
  let stars = 0;
  for (let index = 0; index < count; index++) {
    // The stars this review needs to bring the sum back to the average. With 4.6 the first gets
    // round(4.6) = 5, the second round(9.2 - 5) = 4, the third round(13.8 - 9) = 5.
    const missing = Math.round(avgRating * (index + 1) - stars);
    // Index 4 gets 2 stars, index 13 gets 3, index 22 gets 2 again. The rest stay at 4 or 5, so
    // after a bad one several fives in a row make up for it.
    const rating = index % 9 === 4 ? 2 + (index % 2) : Math.min(5, Math.max(4, missing));
    stars += rating;
    const texts = remarks[rating];
    const dish = menu[index % menu.length];
    const tags = reviewTags
      .all()
      .filter(({ about }) => about !== 'rider')
      .filter(({ category }) => category === (rating > 3 ? 'positive' : 'negative'));
    // The date offset runs from -300 at index 0 towards 0, so the store is filled from old to new.
    // The remainders of index spread the gaps: every sixth review has no text, every third no tag,
    // every second no dish.
    reviews.add({
      restaurantId: id,
      name: writers[(index + id) % writers.length],
      rating,
      date: daysFromNow(((index - count) * 300) / count),
      review: index % 6 === 5 ? null : texts[index % texts.length].replace('{dish}', dish.name),
      merchantReply:
        rating < 4 ? 'We are sorry, and we have talked to the kitchen. Please give us another try.' : null,
      tagIds: index % 3 ? [tags[index % tags.length].id] : [],
      menuIds: index % 2 ? [] : [dish.id],
      images: photo && index % 5 === 2 ? [`/pictures/review-photos/${photo}.webp`, dish.image] : [],
    });
  }
}

/** Newest first. */
export function reviewsOf(restaurantId: number, userId: number): Review[] {
  // Relies on the order in which reviews were added and doesn't compare dates. The filter makes a
  // new array, so reverse leaves the store as it is.
  return reviews
    .all(userId)
    .filter((review) => review.restaurantId === restaurantId)
    .reverse();
}

call('GET /restaurant/getRating/data/:restaurantId', 'guest', ({ user, params }) => {
  const { id, avgRating } = restaurants.get(params.restaurantId, user.id);
  const all = reviewsOf(id, user.id);
  const withStars = (stars: number) => all.filter(({ rating }) => rating === stars).length;
  // The average is the restaurant's own figure, while the counts come from the reviews this reader
  // can see.
  return {
    average_rating: avgRating,
    total_ratings: all.length,
    withImages: all.filter(hasImages).length,
    one: withStars(1),
    two: withStars(2),
    three: withStars(3),
    four: withStars(4),
    five: withStars(5),
  } satisfies RestaurantRatingSummary;
});

/** `ratingFilter` is a number of stars, 0 for photos or null for all. */
call<{ ratingFilter: number | null }>(
  'POST /restaurant/getRating/:restaurantId/:limit/:page',
  'guest',
  ({ user, params, body: { ratingFilter } }) => {
    // The test for 0 has to come first: !ratingFilter is true for 0 as well and would let every
    // review through.
    const wanted = reviewsOf(Number(params.restaurantId), user.id).filter((review) =>
      ratingFilter === 0 ? hasImages(review) : !ratingFilter || review.rating === ratingFilter,
    );
    return paged(wanted, params, (review) => toReply(review, user.id));
  },
);

function hasImages({ images }: Review): boolean {
  return images.length > 0;
}

/**
 * The fields named here are taken out so that the rest can be spread into the reply. The date goes
 * back as text, and tags, dishes and images go back as JSON strings, not as arrays.
 */
function toReply(
  { restaurantId, userId, date, tagIds, menuIds, images, ...review }: Review,
  readerId: number,
): RestaurantReview {
  const menus = menuIds.map((menuId): ReviewedMenuItem => {
    const { name, image, soldCount, minCommissionedPrice } = dishes.get(menuId, readerId);
    return { menuId, menuName: name, menuImage: image, soldCount, commissionedPrice: minCommissionedPrice };
  });
  const tags = tagIds.map((id) => reviewTags.get(id)).map(({ name, icon }) => ({ name, icon }));
  return {
    ...review,
    formatedDate: DAY.format(new Date(date)),
    ratingTags: JSON.stringify(tags),
    menus: JSON.stringify(menus),
    images: JSON.stringify(images),
  };
}

/**
 * The fixed time zone keeps the day the same on every machine, whatever its own zone is.
 */
const DAY = new Intl.DateTimeFormat('en-GB', { timeZone: 'UTC', dateStyle: 'medium' });
