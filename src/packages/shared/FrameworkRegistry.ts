import { agentStore } from '../../utils/agentStore';

/** The framework objects of one package, where its hosts and its screens find them. They name a merchant. */
export class FrameworkRegistry<Framework> {
  private readonly instances = agentStore(() => new Map<string, Framework>());

  storeInstance(key: string, framework: Framework): void {
    this.instances().set(key, framework);
  }

  getInstance(key: string): Framework | null {
    return this.instances().get(key) ?? null;
  }

  clearInstance(key: string): void {
    this.instances().delete(key);
  }

  clearInstances(): void {
    this.instances().clear();
  }
}
