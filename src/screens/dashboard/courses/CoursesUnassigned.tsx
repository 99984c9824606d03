import styled from 'styled-components/native';
import { Page } from '../../../components/layout/Page';
import { Content } from '../../../components/steps/outcomeStyles';
import { IconRegistry } from '../../../constants/IconRegistry';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { Body } from '../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../uikit/touchables/OpacityTouchable';
import { COURSE_UNASSIGNED } from './courseListingTexts';
import { Subtitle, Title } from './courseStyles';

const Card = styled.View`
  align-self: stretch;
  padding: 0 ${Spacing.S16}px;
  border-width: 1px;
  border-color: ${Color.Separator.medium};
  border-radius: ${Spacing.S12}px;
`;

const Step = styled.View<{ $isFirst: boolean }>`
  gap: ${Spacing.S4}px;
  padding: ${Spacing.S12}px 0;
  border-top-width: ${({ $isFirst }) => ($isFirst ? 0 : 1)}px;
  border-top-color: ${Color.Separator.medium};
`;

const StepTitle = Body.M().Bold;

const StepText = styled(Body.M().Regular)`
  color: ${Color.Text.medium};
`;

const Explore = styled(DebouncedTouchable)`
  align-self: flex-start;
  justify-content: center;
  min-height: 44px;
`;

const ExploreText = styled(Body.M().Bold)`
  color: ${Color.Main.secondary};
`;

/** Explains to a new agent why the app stays closed, and how it opens. */
export const CoursesUnassigned = ({ openTrelvin }: { openTrelvin: () => void }) => {
  const { theme } = useThemeInComp();
  return (
    <Page>
      <Content>
        <SvgIcon svg={IconRegistry.ErrorOutlined} width={80} height={80} fill={theme.color.tag.alert} />
        <Title role="heading">{COURSE_UNASSIGNED.title}</Title>
        <Subtitle>{COURSE_UNASSIGNED.subtitle}</Subtitle>
        <Card>
          {COURSE_UNASSIGNED.steps.map(({ title, text }, index) => (
            <Step key={title} $isFirst={index === 0}>
              <StepTitle>{title}</StepTitle>
              <StepText>{text}</StepText>
            </Step>
          ))}
        </Card>
        <Card>
          <Step $isFirst>
            <StepText>{COURSE_UNASSIGNED.note}</StepText>
            <Explore onPress={openTrelvin}>
              <ExploreText>{COURSE_UNASSIGNED.exploreCTA}</ExploreText>
            </Explore>
          </Step>
        </Card>
      </Content>
    </Page>
  );
};
