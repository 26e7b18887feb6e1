using System.IO;
using SkiaSharp;

namespace Engine;

/// <summary>
/// What shows where a template names a picture that nobody made: a rounded tile with the first two letters of its name,
/// in a colour that the name decides, so that different pictures look different.
/// </summary>
public static class StandIn
{
    const int Size = 128;
    static readonly Dictionary<string, Sprite> made = new();

    /// <summary>The same tile each time; the first time a warning tells the missing path.</summary>
    public static Sprite Sprite(string path) => Make(path, "There is no picture '" + path + "'; a coloured tile stands in for it");

    /// <summary>For a reference that wants a sprite or a picture; null for all others.</summary>
    /// <param name="type">What the reference wants.</param>
    /// <param name="path">As it was written.</param>
    /// <param name="warning">Logged the first time; null when the fault was told already.</param>
    internal static EngineObject For(Type type, string path, string warning)
    {
        if (type == typeof(Sprite)) return Make(path, warning);
        return type == typeof(Texture) || type == typeof(Picture) ? Make(path, warning).texture : null;
    }

    static Sprite Make(string path, string warning)
    {
        if (made.TryGetValue(path, out Sprite known) && known != null) return known;
        if (warning is not null) Log.Warning(warning);
        string name = Path.GetFileNameWithoutExtension(path[(path.LastIndexOf('$') + 1)..]);
        Picture picture = Paint(name);
        picture.name = name;
        return made[path] = new Sprite(picture, new Rect(0, 0, Size, Size), new Vector2(0.5f, 0.5f)) { name = name };
    }

    internal static void Forget() => made.Clear();

    static Picture Paint(string name)
    {
        uint number = 2166136261;
        foreach (char c in name) number = (number ^ c) * 16777619;
        string hue = Palette.hues[(int)(number % (uint)Palette.hues.Count)];

        using var bitmap = new SKBitmap(new SKImageInfo(Size, Size, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(bitmap))
        {
            // Textures begin with their bottom row.
            canvas.Scale(1, -1, 0, Size / 2f);
            using var paint = new SKPaint { IsAntialias = true, Color = Of(hue + "-dark") };
            canvas.DrawRoundRect(2, 2, Size - 4, Size - 4, 28, 28, paint);
            paint.Color = Of(hue);
            canvas.DrawRoundRect(2, 2, Size - 4, Size - 12, 28, 28, paint);
            Write(canvas, paint, Letters(name));
        }
        var picture = new Picture(Size, Size);
        SKColor[] pixels = bitmap.Pixels;
        for (int i = 0; i < pixels.Length; i++) picture.raw[i] = new Color32(pixels[i].Red, pixels[i].Green, pixels[i].Blue, pixels[i].Alpha);
        picture.Apply();
        return picture;
    }

    static string Letters(string name)
    {
        string letters = "";
        foreach (char c in name)
            if (char.IsLetterOrDigit(c) && letters.Length < 2) letters += letters == "" ? char.ToUpperInvariant(c) : c;
        return letters;
    }

    static void Write(SKCanvas canvas, SKPaint paint, string letters)
    {
        if (letters == "") return;
        using var font = new SKFont(FaceWith(letters[0]), Size * 0.46f);
        paint.Color = SKColors.White;
        canvas.DrawText(letters, Size / 2f, Size * 0.61f, SKTextAlign.Center, font, paint);
    }

    /// <summary>The first font of this machine that has the letter, round ones before others.</summary>
    static SKTypeface FaceWith(char letter)
    {
        SKFontManager fonts = SKFontManager.Default;
        foreach (string family in (string[])["Quicksand", "DejaVu Sans", .. fonts.FontFamilies])
            if (fonts.MatchFamily(family, SKFontStyle.Bold) is { } face && face.GetGlyphs(letter.ToString()) is [not 0]) return face;
        return SKTypeface.Default;
    }

    static SKColor Of(string name)
    {
        Color32 c = Palette.Get(name);
        return new SKColor(c.r, c.g, c.b);
    }
}
