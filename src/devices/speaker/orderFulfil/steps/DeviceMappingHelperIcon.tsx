/*
 * Puts a Help pill into the header of the fulfilment steps and takes the agent out of the task
 * through two questions. The pill opens a warning, and YES there opens a list of reasons. The
 * chosen reason is posted and shown in a toast, and the journey then leads away by its success
 * route. The list starts from the default config and is replaced once the loaded one arrives.
 */
import { useState } from 'react';
import styled from 'styled-components/native';
import { postBulkEvent } from '../../../../analytics/postEvent';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../../components/hooks/useOnOpen';
import { SpacingStack } from '../../../../components/layout/SpacingStack';
import { ModalDropdown } from '../../../../components/pickers/CustomDropDown';
import { TQConfig, TQDefaultConfig } from '../../../../config/families/TQConfig';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../../constants/AppConstants';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { askAgent } from '../../../../device/askAgent';
import { showLongToast } from '../../../../host/toast';
import { SvgIcon } from '../../../../uikit/images/SvgIcon';
import { H16WhiteBoldText } from '../../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { OpacityTouchable } from '../../../../uikit/touchables/OpacityTouchable';
import { readList, readText } from '../../../../utils/read';
import { SbWorkFlowBaseDataProvider } from '../SbWorkFlowBaseDataProvider';

const HELP_TEXT = 'Help';
const CLOSING_TASK_WARNING_TITLE = 'Facing issues?';
const CLOSING_TASK_WARNING =
  'You can cancel & close the task if you are unable to fulfill the order. Upon closing task, you will not be able to fulfill the order.';
const WHY_CLOSING_TASK = 'Why are you closing task?';
const CONFIRM_AND_CLOSE_TASK = 'Confirm & Close Task';
/**
 * The reason is appended directly, so the space at the end is needed: "Bad network" gives "Task
 * closed due to Bad network".
 */
const TASK_CLOSED_DUE_TO = 'Task closed due to ';

const Pill = styled(OpacityTouchable)`
  padding: 6px 12px;
  border-radius: 16px;
  background-color: rgba(255, 255, 255, 0.2);
`;

/**
 * Default and loaded config both pass through here, so the dropdown gets items of one shape from
 * either.
 */
const readReasons = (config: unknown) =>
  readList(config, 'SbMappingConfig.taskClosingReasons').map((reason) => ({
    value: readText(reason, 'value'),
    displayText: readText(reason, 'displayText'),
  }));

/** The way out for an agent who cannot finish a fulfilment. The reason goes into an event; the service hears nothing. */
export const DeviceMappingHelperIcon = () => {
  // The icon makes a provider of its own instead of taking the step's, which lets any step show it
  // without passing props.
  const provider = useDataProvider((life) => new SbWorkFlowBaseDataProvider(life));
  const [isAsking, setAsking] = useState(false);
  // Read in an initialiser, so the default config is parsed on the first render only and the
  // dropdown has reasons before the loaded config is there.
  const [reasons, setReasons] = useState(() => readReasons(TQDefaultConfig.config));
  const { theme } = useThemeInComp();
  useOnOpen(async () => setReasons(readReasons(await TQConfig.clazz.getInstance().getConfig())));

  // NO changes nothing. isOnTop is read when YES is pressed, not when the question opens, so the
  // list stays shut if the step has been covered in the meantime.
  const warn = () =>
    askAgent({
      heading: CLOSING_TASK_WARNING_TITLE,
      primaryMsg: CLOSING_TASK_WARNING,
      primaryBtnTxt: AppConstants.BUTTON_YES,
      secondaryBtnTxt: AppConstants.BUTTON_NO,
      // A step's answer may have opened the next one behind the question.
      onPrimaryBtnClick: () => setAsking(provider.life.isOnTop),
    });

  // The event and the toast come before the redirect, while the step is still open. The exit is
  // the journey's success route although nothing was fulfilled, so the agent lands where a
  // finished order would have led.
  const closeTask = (value = '') => {
    postBulkEvent(AnalyticsEvents.SMART_DEVICE_TASK_CLOSE_REASON, { value });
    showLongToast(`${TASK_CLOSED_DUE_TO}${value}`);
    provider.journey.redirectToSuccessRoute(provider.moves);
  };

  return (
    <>
      <Pill onPress={warn}>
        <SpacingStack space={10} horizontalContent centerContent>
          <SvgIcon svg={IconRegistry.Help} width={18} height={18} fill={theme.color.text.lite} />
          <H16WhiteBoldText>{HELP_TEXT}</H16WhiteBoldText>
        </SpacingStack>
      </Pill>
      <ModalDropdown
        isVisible={isAsking}
        onClose={() => setAsking(false)}
        dropDownHeader={WHY_CLOSING_TASK}
        items={reasons}
        submitButtonText={CONFIRM_AND_CLOSE_TASK}
        handleSubmit={closeTask}
      />
    </>
  );
};
