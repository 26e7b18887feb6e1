namespace Chores;

/// <summary>A pixel of a dirt layer: how it is drawn, and how it really is.</summary>
public struct PixelInfo(Color color)
{
    public Color renderColor = color, realColor = color;

    public readonly Color GetColorByType(ColorType colorType) => colorType == ColorType.Render ? renderColor : realColor;

    public void UpdateColorAlpha(ColorType colorType, float alpha)
    {
        if (colorType == ColorType.Render) renderColor.a = alpha;
        else if (colorType == ColorType.Real) realColor.a = alpha;
    }
}
