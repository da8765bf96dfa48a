/*
 * Lists the services on offer, grouped by category and subcategory, as plain data. A group names
 * the price plans its services share, and a row can bring its own plans instead. Service ids run
 * from 1 to 64 across all groups, so a new row takes the next free number wherever it stands. The
 * ids are used outside this list: RECOMMENDED in services/area.ts names twelve of them, and
 * renumbering a row would put another service in its place there.
 */
import { bags, jobs, lessons, type Plan, people, pieces, projects, rooms, units } from './plans';

/**
 * The values go by position. Price, provider, rating and review count are all numbers, so the
 * compiler doesn't notice when two of them are swapped: in the first row, 60 is the price, 31 the
 * provider, 4.8 the rating and 25 the number of reviews. The picture is a bare name without folder
 * or ending, and rows may share one, as services 1 and 6 do. An empty list of plans is not the
 * same as none given: service 24 has an empty one, while service 25 leaves it out.
 */
type Row = [
  id: number,
  name: string,
  price: number,
  picture: string,
  providerId: number,
  rating: number,
  reviewCount: number,
  description: string,
  /** When they differ from those of its group. */
  plans?: Plan[],
];

/**
 * A subcategory's number is its category's number with one more digit, so 14 belongs to category 1
 * and 104 to category 10. Categories 6 and 7 have no subcategories and use null, which makes the
 * grouped call put their services under the category's name. The provider stands in the row and
 * not here, because one group can mix several: subcategory 11 has services of providers 31 and 41.
 * The plans apply to each row that names none, so changing them changes the whole group except for
 * rows such as service 4, which brings projects.
 */
type Group = { categoryId: number; subCategoryId: number | null; plans: Plan[]; services: Row[] };

// biome-ignore format: one service in two lines
export const catalogue: Group[] = [
  { categoryId: 1, subCategoryId: 11, plans: jobs, services: [
    [1, 'Leaking tap plumbing', 60, 'tap', 31, 4.8, 25,
      'A dripping tap wastes a bucket of water a day. We change the washer or the whole cartridge, clean the aerator and check the other taps while we are there.'],
    [2, 'Shower plumbing', 85, 'shower', 31, 4.9, 18,
      'Weak, cold or stuck: we repair mixers and shower heads, and fit the new one that you have chosen.'],
    [3, 'Water heater plumbing', 120, 'water-heater', 31, 4.7, 14,
      'Hot water again by tonight. Includes a test of the safety valve.'],
    [4, 'Bathroom plumbing renovation', 480, 'bathroom', 41, 4.6, 9,
      'New pipes, new basin, new bath, finished in three days and tested in front of you.', projects],
    [5, 'Outdoor tap plumbing', 70, 'garden-tap', 41, 4.4, 6, 'A tap where your garden or your car needs it.'],
    [6, 'Water filter plumbing', 95, 'tap', 41, 4.5, 11, 'We connect any filter under the sink or at the main pipe.'],
  ] },
  { categoryId: 1, subCategoryId: 12, plans: jobs, services: [
    [7, 'Blocked drain plumbing', 75, 'drain', 31, 4.9, 22,
      'Spring machine and high pressure instead of chemicals. If it blocks again within a month, we come back for free.'],
    [8, 'Toilet plumbing', 80, 'toilet', 31, 4.6, 16, 'Runs, leaks or wobbles? Most toilets are repaired within an hour.'],
    [9, 'Emergency plumbing, day and night', 150, 'emergency', 31, 4.8, 20,
      'Water on the floor? Close the main valve and book. We are on our way within the hour.'],
    [10, 'Septic tank plumbing', 220, 'drain', 41, 4.2, 4, 'Emptied, rinsed and inspected, with a report for your landlord.'],
    [11, 'Rain gutter plumbing', 110, 'gutter', 41, 4.3, 7, 'Clean gutters before the monsoon arrives.'],
    [12, 'Plumbing check-up', 50, 'pipe-repair', 31, 4.7, 12,
      'Every tap, drain and pipe of your home, with a list of what can wait and what can’t.'],
  ] },
  { categoryId: 1, subCategoryId: 13, plans: jobs, services: [
    [13, 'Hidden leak plumbing', 140, 'leak', 31, 4.8, 13, 'We find leaks behind tiles by sound and heat, without breaking the wall.'],
    [14, 'Pipe plumbing and replacement', 130, 'pipe-repair', 31, 4.7, 15, 'Old iron out, new copper in. Five years of warranty on every joint.'],
    [15, 'Water tank plumbing', 160, 'water-tank', 31, 4.5, 8, 'Cleaning, float valve and cover, so that clean water stays clean.'],
    [16, 'Water pressure plumbing', 115, 'shower', 41, 4.4, 5, 'A pump or a clean pipe: we measure first and sell later.'],
    [17, 'Water meter plumbing', 90, 'leak', 41, 4.1, 3, 'Your bill has doubled? We find out why.'],
    [18, 'Plumbing for shops and cafés', 260, 'shop', 41, 4.6, 6, 'Grease traps, sinks and coffee machines, before you open.', projects],
  ] },
  { categoryId: 1, subCategoryId: 14, plans: jobs, services: [
    [19, 'Kitchen sink plumbing', 70, 'kitchen', 31, 4.8, 17, 'New sink, new trap or just a tight seal.'],
    [20, 'Dishwasher plumbing', 90, 'dishwasher', 41, 4.5, 5, 'Connected, levelled and tested with a first wash.'],
    [21, 'Washing machine plumbing', 85, 'washing-machine', 41, 4.6, 10, 'Inlet, outlet and a tray that saves your floor.'],
    [22, 'Plumbing for new kitchens', 350, 'kitchen', 31, 4.7, 7, 'We plan with your carpenter and come back when the cabinets stand.', projects],
    [23, 'Gas and water plumbing', 180, 'cooker', 41, 4.4, 4, 'For cookers and heaters, with a pressure test.'],
    [24, 'Plumber for an hour', 55, 'plumber', 41, 4.5, 19, 'Write a list, and we work through it.', []],
    [25, 'Weekend plumber', 95, 'plumber', 41, 4.6, 8, 'Saturdays and Sundays at the same price all day.'],
  ] },
  { categoryId: 2, subCategoryId: 21, plans: jobs, services: [
    [26, 'Lights and lamps', 65, 'lights', 42, 4.8, 21, 'From one bulb to a whole ceiling of spots, with a dimmer if you like.'],
    [27, 'Ceiling fan installation', 80, 'fan', 42, 4.7, 16, 'Balanced, quiet and firmly fixed. We take the old one away.'],
  ] },
  { categoryId: 2, subCategoryId: 22, plans: jobs, services: [
    [28, 'Sockets and switches', 55, 'light-and-sockets', 42, 4.6, 12, 'Another socket beside the bed, or a safe one in the kitchen.'],
    [29, 'Electrical safety check', 120, 'safety-check', 32, 4.9, 10, 'Every circuit measured, with a report that your insurance accepts.'],
    [30, 'Emergency electrician', 140, 'emergency-light', 42, 4.7, 9, 'Lights out? We find the fault tonight.'],
  ] },
  { categoryId: 3, subCategoryId: 31, plans: rooms, services: [
    [31, 'Home cleaning', 45, 'home-cleaning', 34, 4.9, 24, 'Floors, kitchen, bathroom and that corner behind the sofa. We bring everything.'],
    [32, 'Deep cleaning', 180, 'deep-cleaning', 34, 4.8, 15, 'Inside the oven, under the fridge, between the tiles. For moving in, moving out, or Hari Raya.'],
    [33, 'Window cleaning', 70, 'windows', 34, 4.6, 8, 'Inside and out up to the third floor, frames included.'],
    [34, 'Office cleaning', 160, 'office', 34, 4.5, 6, 'After hours, so that everyone starts the day at a clean desk.'],
  ] },
  { categoryId: 3, subCategoryId: 32, plans: pieces, services: [
    [35, 'Sofa and mattress cleaning', 95, 'sofa', 34, 4.7, 13, 'Steam against stains and mites. Dry again in three hours.'],
  ] },
  { categoryId: 3, subCategoryId: 33, plans: bags, services: [
    [36, 'Laundry and ironing', 35, 'laundry', 34, 4.8, 19, 'Collected in the morning, folded at your door in the evening.'],
  ] },
  { categoryId: 4, subCategoryId: 41, plans: units, services: [
    [37, 'Air conditioner service', 80, 'air-conditioner-care', 33, 4.8, 23, 'Filters, fan and drain. Cooler air and a smaller bill.'],
    [38, 'Chemical wash', 130, 'chemical-wash', 33, 4.7, 14, 'For units that smell or drip. Taken apart, washed and put back.'],
  ] },
  { categoryId: 4, subCategoryId: 42, plans: units, services: [
    [39, 'AC repair and gas refill', 110, 'cooler-repair', 33, 4.6, 17, 'Not cold any more? We look for the leak before we fill in gas.'],
    [40, 'Air conditioner installation', 250, 'new-cooler', 33, 4.7, 9, 'Bracket, pipes and cover in one visit, the old unit goes with us.'],
  ] },
  { categoryId: 5, subCategoryId: 51, plans: rooms, services: [
    [41, 'Painting one room', 320, 'wall-painting', 35, 4.8, 11, 'Two coats, clean edges, furniture covered. Sleep in it the next day.'],
    [42, 'Mural for the nursery', 450, 'mural', 35, 5, 6, 'Tell us the favourite animal, and we paint its jungle.', projects],
  ] },
  { categoryId: 5, subCategoryId: 52, plans: rooms, services: [
    [43, 'House front painting', 1200, 'house-front', 35, 4.6, 5, 'Weather-proof colours that stand ten monsoons.', projects],
  ] },
  { categoryId: 6, subCategoryId: null, plans: rooms, services: [
    [44, 'Moving house', 280, 'house-moving', 36, 4.7, 16, 'Two movers and a van for half a day. Blankets and straps included.'],
    [45, 'One heavy thing', 90, 'heavy-thing', 36, 4.8, 12, 'A fridge, a sofa, a piano: from door to door.', pieces],
    [46, 'Packing service', 150, 'packing', 36, 4.6, 7, 'We bring the boxes, wrap the glasses and write on every lid.'],
  ] },
  { categoryId: 7, subCategoryId: null, plans: jobs, services: [
    [47, 'Garden care', 90, 'garden-care', 37, 4.9, 14, 'Mowing, weeding and a word with the roses, once or every month.'],
    [48, 'Tree trimming', 160, 'trees', 37, 4.7, 8, 'Safe cuts, and the branches go with us.'],
    [49, 'A green balcony', 210, 'balcony', 37, 4.8, 5, 'Pots, soil and plants that like your light.', projects],
  ] },
  { categoryId: 8, subCategoryId: 81, plans: people, services: [
    [50, 'Haircut at home', 45, 'haircut-at-home', 38, 4.9, 22, 'Wash, cut and dry for the whole family. We sweep up afterwards.'],
  ] },
  { categoryId: 8, subCategoryId: 82, plans: people, services: [
    [51, 'Manicure and pedicure', 70, 'nails', 38, 4.8, 17, 'An hour for your hands and feet, with colours to choose from.'],
    [52, 'Make-up for the big day', 350, 'make-up', 38, 5, 9, 'A trial a week before, and calm hands on the morning itself.'],
  ] },
  { categoryId: 8, subCategoryId: 83, plans: people, services: [
    [53, 'Massage at home', 110, 'massage', 38, 4.7, 13, 'Table, oil and quiet music. You only lie down.'],
  ] },
  { categoryId: 9, subCategoryId: 91, plans: lessons, services: [
    [54, 'Maths lessons', 50, 'maths-lessons', 39, 4.9, 20, 'From times tables to SPM. The first lesson finds out where it hurts.'],
    [55, 'Science lessons', 55, 'science', 39, 4.8, 8, 'Experiments on the kitchen table, exam questions afterwards.'],
  ] },
  { categoryId: 9, subCategoryId: 92, plans: lessons, services: [
    [56, 'English conversation', 45, 'languages', 44, 4.7, 11, 'Talk first, grammar later. For interviews, travel and fun.'],
  ] },
  { categoryId: 9, subCategoryId: 93, plans: lessons, services: [
    [57, 'Piano lessons', 65, 'piano', 44, 4.9, 10, 'Your first song after three lessons. A keyboard is enough.'],
  ] },
  { categoryId: 10, subCategoryId: 101, plans: jobs, services: [
    [58, 'Phone repair', 60, 'phone-repair', 40, 4.7, 24, 'Screens and batteries changed at your table in 40 minutes.'],
    [59, 'Laptop rescue', 90, 'laptop', 40, 4.6, 13, 'Slow, wet or silent: we save your files first.'],
  ] },
  { categoryId: 10, subCategoryId: 102, plans: jobs, services: [
    [60, 'Appliance repair', 85, 'appliances', 40, 4.5, 15, 'Washing machines, fridges and ovens of every make. No repair, no charge.'],
  ] },
  { categoryId: 10, subCategoryId: 103, plans: jobs, services: [
    [61, 'Carpentry and shelves', 120, 'carpentry', 43, 4.8, 12, 'Made to measure, from a spice rack to a wall of books.', projects],
    [62, 'Furniture assembly', 60, 'assembly', 43, 4.7, 18, 'You keep the little key, we do the rest.', pieces],
  ] },
  { categoryId: 10, subCategoryId: 104, plans: jobs, services: [
    [63, 'Handyman for an hour', 50, 'handyman', 43, 4.9, 23, 'Curtain rails, squeaking doors, crooked pictures. Bring out the list.'],
    [64, 'Bicycle repair', 40, 'bicycle', 43, 4.6, 7, 'Brakes, chain and a new tube, in your driveway.'],
  ] },
];
