/*
 * Keeps a drawn and a real colour for every pixel, both starting from the same input colour.
 */
namespace Chores;

/// <summary>The pixels of a dirt layer, row by row from the bottom.</summary>
public class PixelInfos(Color32[] colors)
{
    PixelInfo[] _pixelInfos = Array.ConvertAll(colors, c => new PixelInfo(c));

    public int PixeCount => _pixelInfos.Length;

    public void UpdateAllApha(float alpha)
    {
        foreach (ref PixelInfo pixel in _pixelInfos.AsSpan())
        {
            pixel.UpdateColorAlpha(ColorType.Render, alpha);
            pixel.UpdateColorAlpha(ColorType.Real, alpha);
        }
    }

    public Color32[] GetAllColor(ColorType colorType) => Array.ConvertAll(_pixelInfos, p => (Color32)p.GetColorByType(colorType));

    /// <summary>
    /// Gives a reference into the array, so what the caller writes stays; after Dispose the array
    /// is empty and every index throws.
    /// </summary>
    public ref PixelInfo FindPixelInfo(int index) => ref _pixelInfos[index];

    public void Dispose() => _pixelInfos = [];
}
