/** Banners of the services that the operator runs itself, as wide as the page. */
const banner = (tint, objects) => ({ size: [960, 540], backdrop: 'room', tint, horizon: 0.58, objects });

/**
 * Within a banner, things further down the list also stand lower in the picture, so the nearer one
 * covers the one behind it: the house at 420, then the laptop at 452. The rocket is the exception.
 * It flies at 250, so it has no shadow.
 */
export const operatorServices = {
  'home-fibre': banner('sky', [
    ['house', 620, 420, 360],
    ['laptop', 330, 452, 300],
    ['rocket', 164, 250, 130, { shadow: false }],
  ]),
  'fibre-for-everyone': banner('lilac', [
    ['television', 640, 400, 300],
    ['sofa', 330, 442, 400],
    ['gamepad', 690, 470, 150],
  ]),
  'fibre-visit': banner('mint', [
    ['van', 630, 410, 360],
    ['toolbox', 300, 440, 220],
    ['plug', 470, 470, 110],
  ]),
  'smart-home': banner('amber', [
    ['house', 500, 410, 380],
    ['bulb', 236, 440, 130],
    ['padlock', 740, 444, 140],
  ]),
  'car-insurance': banner('peach', [
    ['umbrella', 700, 400, 260],
    ['car', 390, 442, 430],
  ]),
  'help-on-the-road': banner('lagoon', [
    ['car', 300, 400, 320],
    ['van', 650, 440, 380],
    ['wrench', 440, 474, 130],
  ]),
};
