/*
 * Renders a fixed message for an agent who has no courses: a tick in the theme's success colour
 * above a title and a subtitle. It takes no props and holds no state of its own.
 */
import { Content } from '../../../components/steps/outcomeStyles';
import { IconRegistry } from '../../../constants/IconRegistry';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { NO_COURSES } from './courseListingTexts';
import { Subtitle, Title } from './courseStyles';

export const EmptyList = () => {
  const { theme } = useThemeInComp();
  return (
    <Content>
      <SvgIcon svg={IconRegistry.FilledTick} width={80} height={80} fill={theme.color.tag.success} />
      <Title role="heading">{NO_COURSES.title}</Title>
      <Subtitle>{NO_COURSES.subtitle}</Subtitle>
    </Content>
  );
};
