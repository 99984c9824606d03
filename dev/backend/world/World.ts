import { notFound, Refusal } from '../answers';
import { type Device, type Sim, sampleDevices, sampleSims } from './devices';
import type { Merchant, QrCode, Store } from './merchants';
import { type Person, samplePeople } from './people';
import { sampleMerchants, sampleQrCodes, sampleStores } from './sampleMerchants';
import { type Sector, sampleSectors } from './sectors';
import { sampleTasks, type Task } from './tasks';

/**
 * State of one topic: seeded when first asked, once for each world.
 * `const meetingsOf = state(() => new Set<string>())`, and then `meetingsOf(world)` in answers and tests.
 */
export function state<State>(seed: (world: World) => State): (world: World) => State {
  const states = new WeakMap<World, State>();
  return (world) => {
    if (!states.has(world)) {
      states.set(world, seed(world));
    }
    return states.get(world) as State;
  };
}

const people = state(samplePeople);
const sectors = state(sampleSectors);
const merchants = state(sampleMerchants);
const stores = state(sampleStores);
const qrCodes = state(sampleQrCodes);
const devices = state(sampleDevices);
const sims = state(sampleSims);
const tasks = state(sampleTasks);

/** The records that all topics share. They name each other by id; answers and tests change them in place. */
export class World {
  private lastId = 1000;
  /** How many ids of each kind were given out: what the servers have created. */
  readonly created = new Map<string, number>();

  get people(): Person[] {
    return people(this);
  }
  get sectors(): Sector[] {
    return sectors(this);
  }
  get merchants(): Merchant[] {
    return merchants(this);
  }
  get stores(): Store[] {
    return stores(this);
  }
  get qrCodes(): QrCode[] {
    return qrCodes(this);
  }
  get devices(): Device[] {
    return devices(this);
  }
  get sims(): Sim[] {
    return sims(this);
  }
  get tasks(): Task[] {
    return tasks(this);
  }

  // One record by its id. Without one, the request that asked is answered with status 404.

  person(userId: unknown): Person {
    return this.people.find((person) => person.userId === userId) ?? missing('Agent');
  }
  sector(sectorId: unknown): Sector {
    return this.sectors.find((sector) => sector.sectorId === sectorId) ?? missing('Sector');
  }
  merchant(merchantId: unknown): Merchant {
    return this.merchants.find((merchant) => merchant.merchantId === merchantId) ?? missing('Merchant');
  }
  store(storeId: unknown): Store {
    return this.stores.find((store) => store.storeId === storeId) ?? missing('Store');
  }
  qrCode(qrCodeId: unknown): QrCode {
    return this.qrCodes.find((code) => code.qrCodeId === qrCodeId) ?? missing('QR code');
  }
  /** By either of its two codes. */
  device(code: unknown): Device {
    return (
      this.devices.find((device) => device.serialNumber === code || device.qrCodeId === code) ??
      missing('Device')
    );
  }
  sim(simNumber: unknown): Sim {
    return this.sims.find((sim) => sim.simNumber === simNumber) ?? missing('SIM');
  }
  task(taskInstanceId: unknown): Task {
    return this.tasks.find((task) => task.taskInstanceId === taskInstanceId) ?? missing('Task');
  }

  storesOf(merchantId: unknown): Store[] {
    return this.stores.filter((store) => store.merchantId === merchantId);
  }
  /** Those who report to a person directly. */
  teamOf(userId: unknown): Person[] {
    return this.people.filter((person) => person.managerId === userId);
  }

  nextId(prefix: string): string {
    this.lastId += 1;
    this.created.set(prefix, (this.created.get(prefix) ?? 0) + 1);
    return `${prefix}${this.lastId}`;
  }
}

function missing(what: string): never {
  throw new Refusal(notFound(what));
}
