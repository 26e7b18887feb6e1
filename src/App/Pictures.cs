using System.IO;

namespace Ostrel.App;

/// <summary>Saves what the window shows.</summary>
static class Pictures
{
    // As the wall of games shows it.
    const int TileWidth = 464, TileHeight = 372;

    /// <summary>At most, of pictures side by side: viewers shrink what is much wider.</summary>
    const int SheetWidth = 2160;

    /// <summary>So much of the picture, from above, belongs to buttons and counters.</summary>
    const float Top = 0.14f;

    /// <summary>In the size in which written input is measured, however dense the display is.</summary>
    public static Picture Take(WindowHost host)
    {
        Picture taken = host.Photograph();
        (int width, int height) = (Input.measured.x, Input.measured.y);
        return taken.width == width && taken.height == height ? taken : Scaled(taken, 0, 1, width, height);
    }

    /// <param name="from">The whole picture.</param>
    /// <param name="low">Where the wanted strip begins, as a share of the height from below.</param>
    /// <param name="share">How high it is.</param>
    /// <param name="width">What it becomes.</param>
    /// <param name="height">What it becomes.</param>
    static Picture Scaled(Picture from, float low, float share, int width, int height)
    {
        var made = new Picture(width, height);
        for (int y = 0; y < height; y++)
            for (int x = 0; x < width; x++) made.SetPixel(x, y, from.GetPixelBilinear((x + 0.5f) / width, low + share * (y + 0.5f) / height));
        return made;
    }

    /// <summary>The file appears whole: whoever waits for it can open it at once.</summary>
    static void Write(string path, Picture picture)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path));
        File.WriteAllBytes(path + ".part", picture.ToPng());
        File.Move(path + ".part", path, overwrite: true);
    }

    public static void Save(WindowHost host, string path) => Write(path, Take(host));

    public static void SaveFrame(WindowHost host, string folder, int frame) => Save(host, Path.Combine(folder, "frame-" + frame.ToString("00000") + ".png"));

    /// <summary>Side by side, from the left; many are smaller each.</summary>
    public static void SaveSheet(string path, IReadOnlyList<Picture> pictures)
    {
        int width = Math.Min(pictures[0].width, SheetWidth / pictures.Count), height = pictures[0].height * width / pictures[0].width;
        var sheet = new Picture(width * pictures.Count, height);
        for (int i = 0; i < pictures.Count; i++)
        {
            Picture one = Scaled(pictures[i], 0, 1, width, height);
            for (int y = 0; y < height; y++) one.raw.Slice(y * width, width).CopyTo(sheet.raw.Slice(y * sheet.width + i * width, width));
        }
        Write(path, sheet);
    }

    /// <summary>Cuts the strip in which most is to be seen out of the picture, for the wall of games.</summary>
    public static void SaveTile(WindowHost host, string path)
    {
        Picture whole = Take(host);
        int rows = whole.width * TileHeight / TileWidth;
        int[] detail = Enumerable.Range(0, whole.height).Select(y => Detail(whole, y)).ToArray();
        int low = Enumerable.Range(0, (int)(whole.height * (1 - Top)) - rows).MaxBy(from => detail.Skip(from).Take(rows).Sum());
        Write(path, Scaled(whole, (float)low / whole.height, (float)rows / whole.height, TileWidth, TileHeight));
    }

    /// <summary>How often the colour changes in a row.</summary>
    static int Detail(Picture picture, int y)
    {
        ReadOnlySpan<Color32> row = picture.raw.Slice(y * picture.width, picture.width);
        int changes = 0;
        for (int x = 1; x < row.Length; x++)
            if (Math.Abs(row[x].r - row[x - 1].r) + Math.Abs(row[x].g - row[x - 1].g) + Math.Abs(row[x].b - row[x - 1].b) > 24) changes++;
        return changes;
    }
}
