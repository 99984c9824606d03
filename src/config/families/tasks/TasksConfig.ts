import { SingletonWrapper } from '../../../utils/SingletonWrapper';
import { ConfigFamily } from '../../core/ConfigFamily';
import { FamilyConfigProcessor } from '../../sync/FamilyConfigProcessor';
import { TasksDefaultConfig } from './TasksDefaultConfig';

export const TasksConfigKeys = { TasksConfig: 'TasksConfig' };

export class TasksConfig extends ConfigFamily {
  static readonly TasksConfigName = TasksConfigKeys.TasksConfig;
  static readonly clazz = new SingletonWrapper(
    () => new TasksConfig(TasksConfigKeys.TasksConfig, TasksDefaultConfig.config),
  );
}

export class TasksConfigProcessor extends FamilyConfigProcessor {
  constructor() {
    super(TasksConfig.clazz.getInstance());
  }
}
