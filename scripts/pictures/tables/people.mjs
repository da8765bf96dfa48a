/** Faces of riders, customers and the people who offer services. */
const portrait = (tint, person, width = 196) => ({
  size: [240],
  backdrop: 'cloth',
  tint,
  objects: [[person, 120, 242, width, { shadow: false }]],
});
/**
 * Unlike a portrait, which is placed at 242 and so reaches the lower edge of the 240 pixels, a
 * face is placed by its middle, at 120 and 126. Its width is fixed at 178.
 */
const face = (tint, person) => ({
  size: [240],
  backdrop: 'cloth',
  tint,
  objects: [[person, 120, 126, 178, { middle: true }]],
});

/**
 * Keys become file names, so rider-wei ends up as rider-wei.webp in the people folder. Some
 * figures serve twice, and then the tint tells them apart: personWaving is amber for rider-wei and
 * sky for provider-technician. Keep the tints different when a figure is used again. Figures that
 * wave or point get a width of 214 instead of 196.
 */
export const people = {
  // Riders
  'rider-hafiz': portrait('peach', 'manWaving', 214),
  'rider-wei': portrait('amber', 'personWaving', 214),
  'rider-devi': portrait('mint', 'womanWaving', 214),
  'rider-amir': face('sky', 'manWithBeard'),
  'rider-kumar': face('sand', 'manDark'),
  'rider-jun': face('lilac', 'manLight'),
  // Customers
  'customer-aina': portrait('rose', 'womanInScarf'),
  'customer-ben': face('sky', 'man'),
  'customer-cik': portrait('mint', 'womanInScarfDark'),
  'customer-dan': face('peach', 'manWithCurls'),
  'customer-mei': face('amber', 'womanLight'),
  'customer-priya': face('lilac', 'womanDark'),
  'customer-nenek': face('sand', 'grandmother'),
  'customer-atuk': face('mint', 'grandfather'),
  // People who offer services
  'provider-plumber': portrait('sky', 'manMechanic'),
  'provider-electrician': portrait('amber', 'womanMechanic'),
  'provider-builder': portrait('sand', 'builder'),
  'provider-painter': portrait('rose', 'womanArtist'),
  'provider-cook': portrait('mint', 'manCook'),
  'provider-tutor': portrait('peach', 'manTeacher'),
  'provider-designer': portrait('lilac', 'womanPointing', 214),
  'provider-hairdresser': portrait('rose', 'womanHaircut'),
  'provider-cleaner': portrait('mint', 'womanInScarf'),
  'provider-cooler': portrait('sky', 'builder'),
  'provider-wirer': portrait('lilac', 'womanBuilder'),
  'provider-gardener': portrait('mint', 'gardener'),
  'provider-teacher': portrait('amber', 'womanTeacher'),
  'provider-technician': portrait('sky', 'personWaving', 214),
  'provider-carpenter': face('peach', 'manWithBeard'),
  'provider-mover': portrait('sand', 'manWaving', 214),
};
