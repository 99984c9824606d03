import { Component, type ReactNode, useEffect, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { fetchText, type JsxAST, parse, SvgAst } from 'react-native-svg';

export interface RemoteSvgProps {
  uri?: string | null;
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
}

/** The same few icons come back on every store's page. */
const arrived = new Map<string, JsxAST>();

/** Nothing for a failure, so that the next screen tries again. */
const loadDrawing = async (uri: string): Promise<JsxAST | undefined> => {
  try {
    const drawing = parse((await fetchText(uri)) ?? '');
    // The sign-in page of a public network answers for every address.
    if (drawing?.tag !== 'svg') return undefined;
    arrived.set(uri, drawing);
    return drawing;
  } catch {
    return undefined;
  }
};

/** A drawing that names only its size would be cut off, not scaled. */
const viewBoxOf = ({ props: { viewBox, width, height } }: JsxAST) => {
  const size = [width, height].map((length) => Number(String(length).replace(/px$/, '')));
  return viewBox ?? (size.every((length) => length > 0) ? `0 0 ${size.join(' ')}` : undefined);
};

/** A well-formed file can still hold values that break while they are drawn. */
class BlankWhenBroken extends Component<{ children: ReactNode }, { isBroken: boolean }> {
  override state = { isBroken: false };

  static getDerivedStateFromError() {
    return { isBroken: true };
  }

  override render(): ReactNode {
    return this.state.isBroken ? null : this.props.children;
  }
}

const Drawing = ({ uri, width, height }: { uri: string; width: number; height: number }) => {
  const [drawing, setDrawing] = useState(() => arrived.get(uri));
  useEffect(() => {
    if (!drawing) void loadDrawing(uri).then((loaded) => loaded && setDrawing(loaded));
  }, [uri, drawing]);
  return drawing ? <SvgAst ast={drawing} override={{ width, height, viewBox: viewBoxOf(drawing) }} /> : null;
};

/** A vector icon from an address. Its place stays empty while it loads and when it can't be had. */
export const RemoteSvg = ({ uri, width = 24, height = 24, style }: RemoteSvgProps) => (
  <View style={[{ width, height }, style]}>
    {uri ? (
      <BlankWhenBroken key={uri}>
        <Drawing uri={uri} width={width} height={height} />
      </BlankWhenBroken>
    ) : null}
  </View>
);
