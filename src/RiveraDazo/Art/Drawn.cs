using SkiaSharp;

namespace Art;

/// <summary>A sprite that is drawn by code: its size in pixels, its borders, and how it is painted on a square of 100.</summary>
public sealed record Drawn(string Name, int Width, int Height, Action<SKCanvas> Paint, int Border = 0)
{
    /// <summary>Screens show the kit at half its pixels, so it stays sharp when it grows.</summary>
    public const int PixelsPerUnit = 200;
}
