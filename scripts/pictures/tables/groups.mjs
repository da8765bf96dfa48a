/** Objects that always go together. */
export const groups = {
  deliveryScooter: [
    ['scooter', 0, 0, 100, { hue: 24 }],
    ['deliveryBox', 27, -47, 40, { shadow: false }],
  ],
  sushiBoard: [
    ['board', 0, 0, 100, { shadow: true }],
    ['sushi', -18, -14, 40],
    ['sushi', 20, -12, 40],
  ],
  pizzaBoard: [
    ['board', 0, 0, 100],
    ['pizza', -16, -14, 44],
    ['pizza', 20, -10, 44, { turn: 24 }],
  ],
  chickenPlate: [
    ['plateYellow', 0, 0, 100],
    ['drumstick', -17, -17, 38, { flip: true }],
    ['drumstick', 16, -13, 42],
  ],
  steakPlate: [
    ['plate', 0, 0, 100],
    ['steak', -8, -14, 48],
    ['tomato', 27, -15, 17],
    ['herb', 24, -22, 18],
  ],
};
