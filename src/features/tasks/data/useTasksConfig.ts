import { useEffect, useState } from 'react';
import { TasksConfig } from '../../../config/families/tasks/TasksConfig';

/** The task settings as delivered; none when they cannot be read. */
export const readTasksConfig = async (): Promise<unknown> => {
  try {
    return await TasksConfig.clazz.getInstance().getConfig();
  } catch {
    return undefined;
  }
};

/** The task settings, read once: none at first. */
export const useTasksConfig = (): unknown => {
  const [config, setConfig] = useState<unknown>();
  useEffect(() => {
    void readTasksConfig().then(setConfig);
  }, []);
  return config;
};
