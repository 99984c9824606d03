import type { ModalRecord, ScreenComponent } from './routeRecords';

/** Describes one modal, drawn as a transparent layer above the screen that opened it. */
export class ModalBuilder {
  private readonly modal: ModalRecord;

  constructor(key: string, component: ScreenComponent) {
    this.modal = { key, component };
  }

  addTitle(title: string): this {
    this.modal.title = title;
    return this;
  }

  build(): ModalRecord {
    return this.modal;
  }
}
