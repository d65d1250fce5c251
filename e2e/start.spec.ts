import { type ChildProcess, spawn } from 'node:child_process';
import { expect, test } from '@playwright/test';

const port = Number(process.env.PORT ?? 5301) + 50;

/** Runs "npm start" until it has written this; gives all that it wrote. */
function startUntil(text: string, processes: ChildProcess[]): Promise<string> {
  const env = { ...process.env, PORT: String(port) };
  const child = spawn('npm', ['start'], { env, detached: true });
  processes.push(child);
  return new Promise(done => {
    let output = '';
    const read = (more: Buffer) => {
      output += more;
      if (output.includes(text)) done(output);
    };
    child.stdout.on('data', read);
    child.stderr.on('data', read);
  });
}

test('"npm start" serves the host page, and says when its port is taken', async ({ page }) => {
  test.setTimeout(90_000);
  const processes: ChildProcess[] = [];
  try {
    await startUntil(`http://localhost:${port}/`, processes);
    await page.setViewportSize({ width: 1280, height: 960 });
    await page.goto(`http://localhost:${port}/`);
    await page.getByRole('button', { name: 'Rent' }).click();
    await expect(page.getByText(/Library.hideSplashScreen/)).toBeVisible({ timeout: 60_000 });

    expect(await startUntil('is taken', processes)).toContain(`Port ${port} is taken`);
  } finally {
    for (const { pid } of processes) if (pid) process.kill(-pid);
  }
});
