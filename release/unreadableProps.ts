import { isRecord } from '../src/utils/object';

/** The layout also reads these from a text: a bare number, a percentage or one of its words. */
const LENGTH =
  /^((min|max)?(width|height)|(margin|padding|inset)\w*|top|right|bottom|left|start|end|(row|column)?gap|flexBasis)$/i;
const LENGTH_TEXT = /^(-?[\d.]+%?|auto|stretch|(max|fit)-content)$/;

const NUMBER_OR_PERCENTAGE = /^(border\w*Radius|translate[XY])$/;
const PERCENTAGE = /^-?[\d.]+%$/;

const NUMBER =
  /^(flex(Grow|Shrink)?|border\w*Width|outline(Width|Offset)|(textS|s)hadow(Radius|Opacity)|opacity|elevation|zIndex|aspectRatio|scale[XY]?|fontSize|lineHeight|letterSpacing|numberOfLines|maxLength)$/;

/** Props whose fields are lengths again. */
const NESTED = /^(transform|hitSlop|(textS|s)hadowOffset)$/;

function isReadable(name: string, text: string): boolean {
  if (LENGTH.test(name)) return LENGTH_TEXT.test(text);
  if (NUMBER_OR_PERCENTAGE.test(name)) return PERCENTAGE.test(text);
  return !NUMBER.test(name);
}

/** The lengths and numbers among a native view's props that came as a text it cannot read, as `gap: "4px 16px"`. */
export function unreadableProps(props: unknown): string[] {
  if (Array.isArray(props)) return props.flatMap(unreadableProps);
  if (!isRecord(props)) return [];
  return Object.entries(props).flatMap(([name, value]) => {
    if (typeof value === 'string') return isReadable(name, value) ? [] : [`${name}: "${value}"`];
    return NESTED.test(name) ? unreadableProps(value) : [];
  });
}
