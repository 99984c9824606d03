/*
 * Gives the task settings their key, defaults and instance. TasksConfigProcessor parses a delivery
 * and passes the whole value to the family's Config, adding no checks of its own.
 */
import { SingletonWrapper } from '../../../utils/SingletonWrapper';
import { ConfigFamily } from '../../core/ConfigFamily';
import { processorOf } from '../../sync/FamilyConfigProcessor';
import { TasksDefaultConfig } from './TasksDefaultConfig';

export const TasksConfigKeys = { TasksConfig: 'TasksConfig' };

export class TasksConfig extends ConfigFamily {
  static readonly TasksConfigName = TasksConfigKeys.TasksConfig;
  static readonly clazz = new SingletonWrapper(
    () => new TasksConfig(TasksConfigKeys.TasksConfig, TasksDefaultConfig.config),
  );
}

export const TasksConfigProcessor = processorOf(TasksConfig);
