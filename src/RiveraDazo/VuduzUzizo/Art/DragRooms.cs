/*
 * Paints the same room twice with different colours for wall, floor and rug, so that one picture
 * can replace the other without anything moving. Window and stars are equal in both.
 */
using SkiaSharp;

namespace Art;

/// <summary>One bedroom, dark and lit. Its puzzle takes the lit picture by name.</summary>
sealed class DragRooms : Generator
{
    const int Width = 720, Height = 1284;

    public override IEnumerable<GeneratedFile> Make()
    {
        yield return Room("off_room", new SKColor(0x93, 0x9c, 0xcf), "violet-dark", "violet");
        yield return Room("on_room", Toon.Hue("yellow-light"), "orange-light", "pink-light");
    }

    static GeneratedFile Room(string name, SKColor wall, string floor, string rug)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        SKCanvas c = surface.Canvas;
        // Everything below is given in 750 by 1337 and shrunk by about 0.96. The file's 96 pixels
        // per unit make up for it: 720 / 96 = 7.5 units, as 750 would be at 100. The f keeps the
        // division from giving 0.
        c.Scale(Width / 750f, Height / 1337f);
        c.DrawRect(0, 0, 750, 1337, Brush.Plain(wall));
        c.DrawRect(0, 900, 750, 440, Brush.Plain(Toon.Hue(floor)));
        c.Stroke("M0 900 H750", 8);
        // The window, and the night outside.
        c.Box(420, 330, 280, 320, 16, Toon.White);
        c.Box(446, 356, 228, 268, 8, Toon.Hue("blue-dark"));
        foreach ((int x, int y) in new[] { (480, 400), (640, 390), (630, 580), (490, 560) }) c.DrawCircle(x, y, 5, Brush.Plain(Toon.Hue("yellow-light")));
        c.Oval(375, 1160, 300, 80, Toon.Hue(rug));
        return new GeneratedFile("riveradazo/vuduzuzizo/res/texture/" + name + ".png", Atlas.Png(surface, Width, Height), "pixelsPerUnit: 96");
    }
}
