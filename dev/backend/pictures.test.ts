/*
 * Guards the sample pictures against gaps and mix-ups. One test collects the image addresses
 * written in the sources and looks for any that falls back to the unknown picture; the others
 * compare pictures within a group and look for captions in photos.
 */
import fs from 'node:fs';
import path from 'node:path';
import { imageUrl } from '../../src/constants/deploymentSettings';
import { photoUrl, pictureFor } from './pictures';

const shownAt = (address: string) => pictureFor(imageUrl(address));

/** Every address that a source file spells out. */
const writtenAddresses = (): string[] =>
  ['../../src', '..'].flatMap((folder) =>
    fs
      .readdirSync(path.join(__dirname, folder), { recursive: true, encoding: 'utf8' })
      .filter((file) => /\.tsx?$/.test(file) && !file.includes('.test.'))
      .flatMap((file) => [
        ...fs
          .readFileSync(path.join(__dirname, folder, file), 'utf8')
          .matchAll(/imageUrl\('([^']+\.\w+)'\)/g),
      ])
      .map(([, address = '']) => address),
  );

test('no address of the app or the sample backend gets the picture for unknown ones', () => {
  const unknown = [shownAt('/unknown.png'), shownAt('/unknown.svg')];
  const addresses = writtenAddresses();
  // Without this, a search that finds nothing, say after a moved folder, would leave an empty list
  // and the next check would pass.
  expect(addresses.length).toBeGreaterThan(50);
  expect(addresses.filter((address) => unknown.includes(shownAt(address)))).toEqual([]);
});

test.each([
  ['/images/zub/inventory/96/96/*.png', 'audit found receive tonquil edc sim_card'],
  ['/images/zub/store/96/96/*.svg', 'health tonquil kyc loan dues pos'],
  ['/images/zub/store/500/500/*.png', 'exterior-1 exterior-2 interior-1 interior-2'],
  ['/images/zub/store/500/500/shop-sample-*.png', '1 2 3 4 5 6 7'],
  ['/images/zub/scorecard/*.png', 'Onboarding Servicing Devices'],
  ['/images/zub/map/*.png', 'gold silver tagged untagged last-visit flag'],
  ['/images/zub/agent-id/154/140/photo-*.png', '1 2 3'],
  ['/images/zub/tq/500/500/*.png', 'tq tq-bottom insert-sim sim-packet qr-board empty-order replace-success'],
  ['/images/zub/pos/500/500/*.png', 'card-machine card-machine-background card-machine-ordered'],
  ['/checkout/*-logo.png', 'zorvane upi'],
])('the pictures at %s can be told apart', (pattern, names) => {
  // The unknown picture joins each group, so a name without a drawing of its own fails as a
  // duplicate of it.
  const pictures = ['unknown', ...names.split(' ')].map((name) =>
    shownAt(name === 'unknown' ? '/unknown.png' : pattern.replace('*', name)),
  );
  // A set keeps equal pictures once: two names plus the unknown one must give three entries.
  expect(new Set(pictures).size).toBe(pictures.length);
});

test.each(['interior', 'sticker', 'document', 'device'] as const)(
  'a photo of the kind "%s" has no caption that a pager could cover',
  (kind) => {
    // A missing picture is replaced by the very text that must not occur, so it fails too.
    expect(decodeURIComponent(pictureFor(photoUrl(kind, 1)) ?? '<text')).not.toContain('<text');
  },
);
