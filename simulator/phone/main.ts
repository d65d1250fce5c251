import '../host/fonts.css';
import { AppRegistry } from 'react-native-web';
import type { Program, StartChoice } from '../host/choice';
import { endProgram, onProgramEnd } from '../host/program';
import { clearAlerts } from './alerts';
import { installBars } from './bars';
import { removeNewer } from './hermes';
import { installKeyboard, keepBlanks } from './keyboard';
import { installNetwork } from './network';
import { refuseSvg } from './pictures';
import { simulator } from './simulator';
import { start } from './start';
import { installTaps } from './taps';
import { installTextSize } from './textSize';

type StartProps = (choice: StartChoice) => object;

/** Each program with the file that makes its start props. */
const programs: Record<Program, () => Promise<[unknown, { startProps: StartProps }]>> = {
  QorviIrt: () => Promise.all([import('../../src/shell'), import('../host/starts/QorviIrt')]),
  Zelmarquin: () => Promise.all([import('../../src/funds'), import('../host/starts/Zelmarquin')]),
  Plentora: () => Promise.all([import('../../src/finance'), import('../host/starts/Plentora')]),
  Sample: () => Promise.all([import('../sample'), import('../host/starts/Sample')]),
};

let running: ReturnType<typeof AppRegistry.runApplication> | undefined;

async function run() {
  const { choice } = start;
  const [, { startProps }] = await programs[choice.program]();
  const screen = document.getElementById('screen') as HTMLElement;
  screen.replaceChildren();
  const initialProps = startProps(choice);
  running = AppRegistry.runApplication(choice.program, { rootTag: screen, initialProps });
}

/** An alert is the phone's own: the last one of a program stays until the customer closes it. */
function close() {
  running?.unmount();
  running = undefined;
  const host = start.choice.from === 'KALVO' ? 'KALVO' : 'Harlune';
  const screen = document.getElementById('screen') as HTMLElement;
  screen.innerHTML = `<div class="host"><h1>${host}</h1><p>The program has ended.</p></div>`;
}

simulator.end = endProgram;
/** As on Android, the former screen goes only once the next one is there. */
simulator.restart = async changes => {
  const former = running;
  const screen = document.createElement('div');
  document.getElementById('screen')?.replaceWith(screen);
  screen.id = 'screen';
  clearAlerts();
  Object.assign(start.choice, changes);
  await run();
  while (!screen.textContent) {
    await new Promise(resolve => {
      new MutationObserver(resolve).observe(screen, { childList: true, subtree: true });
    });
  }
  former?.unmount();
};
// A touch belongs to what it came down on, whatever comes over that before it ends.
addEventListener('pointerdown', ({ target, pointerId }) => {
  if (target instanceof Element) target.setPointerCapture(pointerId);
});
window.simulator = simulator;
document.documentElement.dataset.os = start.choice.os;
installBars();
removeNewer(globalThis);
refuseSvg();
installNetwork();
installTextSize();
keepBlanks();
installTaps();
if (start.choice.keyboard === 'shown') installKeyboard();
onProgramEnd(close);
run();
