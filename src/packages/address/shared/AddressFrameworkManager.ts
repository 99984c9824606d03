import { FrameworkBuilder } from '../../shared/FrameworkBuilder';
import { FrameworkRegistry } from '../../shared/FrameworkRegistry';
import { AddressFramework } from './AddressFramework';
import type { AddressOptions } from './addressHost';

const byEntity = new WeakMap<object, AddressFramework>();

class AddressFrameworkBuilder extends FrameworkBuilder<AddressOptions> {
  readonly apiConfig = this.setter('apiConfig');
  readonly workFlowData = this.setter('workFlowData');
  readonly entity = this.setter('entity');
  readonly callBacks = this.setter('callBacks');
  readonly appBarProps = this.setter('appBarProps');
  readonly uiHandler = this.setter('uiHandler');

  /** The new object takes the place of its workflow type's last one. */
  build(): AddressFramework {
    const { apiConfig, workFlowData, entity, callBacks } = this.options;
    if (!apiConfig || !workFlowData || !entity || !callBacks) {
      throw new Error(
        'apiConfig or workFlowData or entity or callbacks are not set while creating instance of AddressFramework!',
      );
    }
    const framework = new AddressFramework({ ...this.options, apiConfig, workFlowData, entity, callBacks });
    AddressFrameworkManager.storeInstance(workFlowData.workflowType, framework);
    byEntity.set(entity, framework);
    return framework;
  }
}

class AddressRegistry extends FrameworkRegistry<AddressFramework> {
  getAddressFrameworkBuilder(): AddressFrameworkBuilder {
    return new AddressFrameworkBuilder();
  }

  /** The one that has opened a screen: the newest of its type may be another store's. */
  getInstanceOf({
    entity,
    workFlowData,
  }: Pick<AddressOptions, 'entity' | 'workFlowData'>): AddressFramework | null {
    return byEntity.get(entity) ?? this.getInstance(workFlowData.workflowType);
  }
}

/** The way into the address package: the running corrections by workflow type. */
export const AddressFrameworkManager = new AddressRegistry();
