import styled from 'styled-components/native';
import { CopyToClipboard } from '../../../components/layout/CopyToClipboard';
import { GenericList } from '../../../components/lists/GenericList';
import { GeneralConfigKeys } from '../../../config/families/general/GeneralConfigKeys';
import { getGeneralConfigValue } from '../../../config/families/general/getGeneralConfigValue';
import { IconRegistry } from '../../../constants/IconRegistry';
import type { SvgDrawing } from '../../../uikit/images/SvgIcon';
import { Body } from '../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { ScaledSizes } from '../../../uikit/tokens/ScaledSizes';
import { Spacing } from '../../../uikit/tokens/Spacing';
import type { DynamicAttribute } from './dynamicAttributes';

const Row = styled.View`
  gap: ${Spacing.S4}px;
  padding: ${Spacing.S16}px 0;
  border-bottom-width: 1px;
  border-bottom-color: ${Color.Separator.lite};
`;

const Label = styled(Body.XS().Regular)`
  color: ${Color.Text.medium};
`;

/** The fields whose values agents take along to other apps. */
export const copyableFields = (): unknown[] => {
  const fields = getGeneralConfigValue(GeneralConfigKeys.STORE_DETAILS_COPY_FIELDS);
  return Array.isArray(fields) ? fields : [];
};

interface SummaryRowProps extends DynamicAttribute {
  showCopy: boolean;
  icon?: SvgDrawing;
}

/** A label over its value. */
export const SummaryRow = ({ displayName, value, field, showCopy, icon }: SummaryRowProps) => {
  const { theme } = useThemeInComp();
  return (
    <Row>
      <Label>{displayName}</Label>
      <CopyToClipboard
        value={value}
        property={field}
        showCopy={showCopy}
        icon={icon}
        iconFill={theme.color.main.secondary}
      />
    </Row>
  );
};

/** The same row on a product's card. */
export const InfoRow = (row: DynamicAttribute) => (
  <SummaryRow
    {...row}
    showCopy={copyableFields().includes(row.field)}
    icon={IconRegistry.CopyToClipboardBlue}
  />
);

interface ViewSummaryLayerProps {
  summaryData: readonly DynamicAttribute[];
  copyFields?: readonly unknown[];
}

export const ViewSummaryLayer = ({ summaryData, copyFields = [] }: ViewSummaryLayerProps) => (
  <GenericList
    data={summaryData}
    contentContainerStyle={{ paddingHorizontal: ScaledSizes.n16 }}
    initialNumToRender={20}
    renderItem={({ item }) => <SummaryRow {...item} showCopy={copyFields.includes(item.field)} />}
  />
);
