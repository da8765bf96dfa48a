/** Pictures that screens show on their own pages. */
export const screens = {
  'update.png': {
    size: [720, 600],
    backdrop: 'island',
    tint: 'peach',
    objects: [
      ['cloud', 168, 250, 150, { lift: 20, shadow: false, fade: 0.95 }],
      ['cloud', 590, 180, 110, { shadow: false, fade: 0.9 }],
      ['gear', 500, 545, 170, { turn: 14 }],
      ['phoneWithUpdate', 360, 560, 248, { turn: -5 }],
      ['rocket', 222, 500, 190, { lift: 30 }],
      ['sparkles', 535, 320, 100, { shadow: false }],
    ],
  },
  'block.png': {
    size: [720, 600],
    backdrop: 'island',
    tint: 'rose',
    objects: [
      ['cloud', 590, 210, 130, { shadow: false, fade: 0.9 }],
      ['cloud', 130, 300, 110, { shadow: false, fade: 0.9 }],
      ['shield', 350, 540, 330],
      ['padlock', 350, 455, 165, { shadow: false }],
      ['crossBadge', 510, 555, 130],
    ],
  },
  'noInternet.png': { size: [240], whole: 'wifiOff' },
};
