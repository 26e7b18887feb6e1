using System.IO;

namespace Ostrel.App;

/// <summary>Saves what the window shows.</summary>
static class Pictures
{
    // As the wall of games shows it.
    const int TileWidth = 464, TileHeight = 372;

    /// <summary>In the size in which written input is measured, however dense the display is.</summary>
    static Picture Take(WindowHost host)
    {
        Picture taken = host.Photograph();
        (int width, int height) = (Input.measured.x, Input.measured.y);
        if (taken.width == width && taken.height == height) return taken;
        var fitting = new Picture(width, height);
        for (int y = 0; y < height; y++)
            for (int x = 0; x < width; x++) fitting.SetPixel(x, y, taken.GetPixelBilinear((x + 0.5f) / width, (y + 0.5f) / height));
        return fitting;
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

    /// <summary>Cuts the middle out of the picture, for the wall of games.</summary>
    public static void SaveTile(WindowHost host, string path)
    {
        Picture whole = Take(host);
        var tile = new Picture(TileWidth, TileHeight);
        tile.SetPixels(whole.GetPixels((whole.width - TileWidth) / 2, (whole.height - TileHeight) / 2, TileWidth, TileHeight));
        Write(path, tile);
    }
}
