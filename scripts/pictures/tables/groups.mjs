/** Objects that always go together. */
export const groups = {
  deliveryScooter: [
    ['scooter', 0, 0, 100, { hue: 24 }],
    ['deliveryBox', 27, -47, 40, { shadow: false }],
  ],
};
