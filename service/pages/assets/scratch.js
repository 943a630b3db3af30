/**
 * Covers the prize with a painted canvas that the pointer rubs away. Once more than `ENOUGH` of
 * the surface is clear, `open` asks the service for the prize and closes the page a little later.
 */
const CLOSE = 7;
const BRUSH = 26;
const ENOUGH = 0.4;

const canvas = document.querySelector('canvas');
const paint = canvas.getContext('2d', { willReadFrequently: true });
const shine = paint.createLinearGradient(0, 0, 230, 230);
for (const [at, colour] of [
  [0, '#8c9bb0'],
  [0.5, '#c8d2df'],
  [1, '#8496ad'],
])
  shine.addColorStop(at, colour);
paint.fillStyle = shine;
paint.fillRect(0, 0, 230, 230);
paint.fillStyle = '#ffffffcc';
paint.font = '700 17px Roboto, Arial, sans-serif';
paint.textAlign = 'center';
paint.fillText('Scratch here', 115, 121);
// Erasing takes its strength from the alpha of the fill. The text's `cc` would leave a fifth of
// the paint after one stroke, and `cleared` counts only pixels at zero.
paint.fillStyle = '#000';

const cleared = () => {
  const { data } = paint.getImageData(0, 0, 230, 230);
  let clear = 0;
  // Starts at the first alpha byte and looks at one pixel in 16: about 3,306 samples, of which
  // 1,323 must be clear.
  for (let at = 3; at < data.length; at += 64) if (!data[at]) clear++;
  return clear / (data.length / 64);
};

let isOpen = false;
const rub = ({ offsetX, offsetY, buttons, pointerType }) => {
  if (isOpen || (!buttons && pointerType === 'mouse')) return;
  paint.globalCompositeOperation = 'destination-out';
  paint.beginPath();
  paint.arc(offsetX, offsetY, BRUSH, 0, 2 * Math.PI);
  paint.fill();
  if (cleared() > ENOUGH) void open();
};

async function open() {
  // Set before the request, so that further pointer moves don't send it again.
  isOpen = true;
  canvas.style.opacity = 0;
  try {
    await page.act('scratch', { card: canvas.dataset.card });
    setTimeout(() => page.send(CLOSE), 1800);
  } catch {
    // Nobody knows whether the prize has come: the next touch asks again.
    canvas.style.opacity = 1;
    isOpen = false;
    page.say(page.UNCLEAR, true);
  }
}

canvas.addEventListener('pointerdown', rub);
canvas.addEventListener('pointermove', rub);
