/*
 * Lets the agent rename one store through a single text field that starts with the present name. A
 * press on the button ends in one of three ways: an invalid name marks the field, an unchanged one
 * just leaves, and a new one is sent to the service. Typing clears the mark, which also enables
 * the button again. The toast and the way out follow only a successful save.
 */
import { useState } from 'react';
import styled from 'styled-components/native';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { useOneAtATime } from '../../../components/hooks/useOneAtATime';
import { OutlinedTextInput } from '../../../components/inputs/OutlinedTextInput';
import { CardTitle } from '../../../components/layout/CardTitle';
import { Page } from '../../../components/layout/Page';
import { KefScrollView } from '../../../components/lists/KefScrollView';
import { GeneralConfigKeys } from '../../../config/families/general/GeneralConfigKeys';
import { getGeneralConfigValue } from '../../../config/families/general/getGeneralConfigValue';
import { AppConstants } from '../../../constants/AppConstants';
import { dismissKeyboard } from '../../../host/keyboard';
import { showShortToast } from '../../../host/toast';
import { useScreenLife } from '../../../navigation/useScreenLife';
import { followUp } from '../../../routing/followUp';
import { wayOut } from '../../../routing/wayOut';
import { useAppDispatch, useAppSelector } from '../../../store/storeHooks';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { FullWidthFooterButton } from '../../../uikit/buttons/FullWidthFooterButton';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { updateStoreDetails } from '../../onboarding/shared/actions/currentMerchantActions';
import { storeNameOf } from '../storeNameOf';

const Panel = styled.View`
  gap: ${Spacing.S12}px;
  padding: ${Spacing.S16}px;
`;

/**
 * The configured pattern applies when it is a string, otherwise the built-in one. Nothing is added
 * to either, so a pattern without ^ and $ accepts any name that merely contains a match.
 */
const isValidName = (name: string): boolean => {
  const pattern = getGeneralConfigValue(GeneralConfigKeys.BUSINESS_NAME_REGEX);
  // The constructor throws on a string that is not a regular expression. It has to run inside the
  // try, or a bad configuration value would make every submit throw.
  try {
    return new RegExp(typeof pattern === 'string' ? pattern : AppConstants.BUSINESS_NAME_REGEX).test(name);
  } catch {
    // The delivered pattern is none.
    return new RegExp(AppConstants.BUSINESS_NAME_REGEX).test(name);
  }
};

/** Changes the display name of the store that is current as the screen opens. */
export const StoreDisplayNameUpdate = () => {
  const dispatch = useAppDispatch();
  const life = useScreenLife();
  const current = useAppSelector((state) => state.currentMerchantDetails);
  // The ids stay those of the first render, so the save goes to the store the screen was opened
  // for even if another becomes current meanwhile.
  const [{ merchantId, currentStoreId }] = useState(current);
  // Unlike the ids, the name is read anew from the state, so submit compares with the latest one.
  // The field takes only its first value.
  const displayName = useAppSelector((state) => storeNameOf(state, currentStoreId));
  const [field, setField] = useState({ value: displayName, error: false });
  // The running flag is not taken, so the form stays in view during a save.
  const [, runOnce] = useOneAtATime();

  const leave = () => {
    if (life.isOnTop) dismissKeyboard();
    wayOut(life);
  };
  useOnTopBackHandler(leave);

  const save = () =>
    dispatch(
      updateStoreDetails(merchantId, currentStoreId, { displayName: field.value }, () => {
        showShortToast(AppConstants.SERVICE_FLOW_CHANGES_SUCCESS);
        followUp(life, leave, '');
      }),
    );
  const submit = () => {
    // Validity comes before equality: a stored name that breaks the pattern shows the error even
    // when it is unchanged. With "Lakshmi" stored, submitting "Lakshmi" leaves without a request,
    // while "AB" sets the error and disables the button until the text changes.
    if (!isValidName(field.value)) setField({ ...field, error: true });
    else if (field.value === displayName) leave();
    else void runOnce(save);
  };

  return (
    <Page>
      <RootAppBar title={AppConstants.UPDATE_STORE_NAME} hideClose onBackPress={leave} />
      <KefScrollView>
        <Panel>
          <CardTitle title={AppConstants.ENTER_STORE_NAME} />
          <OutlinedTextInput
            aria-label={AppConstants.ENTER_STORE_NAME}
            value={field.value}
            errorState={{ error: field.error, errorMsg: AppConstants.EMPTY_STORE_NAME }}
            onChangeText={(value) => setField({ value, error: false })}
          />
        </Panel>
      </KefScrollView>
      <FullWidthFooterButton
        buttonTitle={AppConstants.PROCEED_BUTTON}
        disabled={!field.value || field.error}
        buttonPress={submit}
      />
    </Page>
  );
};
