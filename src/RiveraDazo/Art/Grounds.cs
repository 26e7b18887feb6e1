using SkiaSharp;

namespace Art;

/// <summary>Grounds that roll by without an end.</summary>
public static class Grounds
{
    /// <summary>The upper edge fits the lower one, and with <paramref name="aside"/> the left one the right one too.</summary>
    /// <param name="name">Of the picture.</param>
    /// <param name="width">In pixels; the painter paints in pixels, too.</param>
    /// <param name="height">In pixels.</param>
    /// <param name="paint">Paints the same each time from the lots that it gets. It may reach over the edges, by less than the whole picture.</param>
    /// <param name="aside">Whether it also rolls to the side.</param>
    /// <param name="back">Below all that is painted.</param>
    public static Drawn Endless(string name, int width, int height, SKColor back, Action<SKCanvas, Random> paint, bool aside = false) => new(name, width, height, c =>
    {
        c.Scale(100f / width, 100f / height);
        c.Clear(back);
        // What reaches over an edge comes in at the other one.
        foreach (int across in aside ? new[] { -width, 0, width } : [0])
            foreach (int down in new[] { -height, 0, height })
            {
                c.Save();
                c.Translate(across, down);
                paint(c, new Random(7));
                c.Restore();
            }
    });
}
