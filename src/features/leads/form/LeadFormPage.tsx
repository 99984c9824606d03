import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { Page } from '../../../components/layout/Page';
import { StepAction } from '../../../components/steps/StepAction';
import { IconRegistry } from '../../../constants/IconRegistry';
import { TurnmossButton } from '../../../forms/TurnmossButton';
import type { TurnmossPress } from '../../../forms/TurnmossButtonDataProvider';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { Flex1, FlexRowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import { Loader } from '../../../uikit/status/Loader';
import { Heading } from '../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { TestIdInjector } from '../../../utils/TestIdInjector';
import type { StoreIds } from '../../store/shared/StoreDetailsNetworkHelper';
import { LEAD_MANAGEMENT_TEST_IDS, LeadManagementConstants } from '../LeadManagementConstants';
import type { LeadFormProvider, LeadFormState } from './LeadFormProvider';

const BannerBox = styled(FlexRowAlignCenter)`
  justify-content: space-between;
  padding: ${Spacing.S12}px ${Spacing.S16}px;
  border: 1px solid ${Color.Separator.medium};
  background-color: ${Color.Background.lite};
`;

const BannerNote = styled(FlexRowAlignCenter)`
  gap: ${Spacing.S8}px;
  max-width: 75%;
`;

const BannerTitle = styled(Heading.H5().Bold)`
  flex-shrink: 1;
`;

const FillFormBanner = (form: TurnmossPress) => {
  const { theme } = useThemeInComp();
  return (
    <TestIdInjector testId={LEAD_MANAGEMENT_TEST_IDS.FILL_FORM_BANNER}>
      <BannerBox>
        <BannerNote>
          <SvgIcon svg={IconRegistry.Warning} fill={theme.color.tag.alert} />
          <BannerTitle>{LeadManagementConstants.FILL_MERCHANT_FORM}</BannerTitle>
        </BannerNote>
        <TurnmossButton buttonText={LeadManagementConstants.FILL_FORM} {...form} />
      </BannerBox>
    </TestIdInjector>
  );
};

interface FotterButtonProps {
  showButtonLoader: boolean;
  buttonDisabled: boolean;
  buttonText: string;
  buttonOnClick: () => void;
}

const FotterButton = ({ showButtonLoader, buttonDisabled, buttonText, buttonOnClick }: FotterButtonProps) => (
  <TestIdInjector
    testId={LEAD_MANAGEMENT_TEST_IDS[buttonDisabled ? 'FOOTER_BUTTON_DISABLED' : 'FOOTER_BUTTON_ENABLED']}
  >
    <StepAction
      text={buttonText.toUpperCase()}
      isLoading={showButtonLoader}
      isDisabled={buttonDisabled}
      onPress={buttonOnClick}
    />
  </TestIdInjector>
);

interface LeadFormPageProps {
  testId: string;
  title: string;
  provider: LeadFormProvider;
  form: LeadFormState;
  /** Whom the merchant's form is about. */
  store: StoreIds;
  buttonText: string;
  onSubmit: () => void;
  onBack: () => void;
  children: ReactNode;
}

/** The page of both lead forms. */
export const LeadFormPage = ({
  testId,
  title,
  provider,
  form,
  store,
  buttonText,
  onSubmit,
  onBack,
  children,
}: LeadFormPageProps) => (
  <TestIdInjector testId={testId}>
    <Page>
      {form.isReady ? (
        <>
          <RootAppBar title={title} hideClose onBackPress={onBack} />
          <Flex1>{children}</Flex1>
          {form.dueFormType !== undefined ? (
            <FillFormBanner
              formType={form.dueFormType}
              merchant={store}
              onFormSubmitCallback={provider.onFormSubmit}
            />
          ) : null}
          <FotterButton
            buttonText={buttonText}
            showButtonLoader={form.showButtonLoader}
            buttonDisabled={provider.checkButtonDisabled()}
            buttonOnClick={onSubmit}
          />
        </>
      ) : (
        <Loader />
      )}
    </Page>
  </TestIdInjector>
);
