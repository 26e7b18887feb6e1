using System.IO;

namespace Engine;

/// <summary>The free fonts that the content is packed with, where Debian puts them.</summary>
static class SystemFonts
{
    /// <summary>Round, friendly letters first, then a file with Chinese characters, then one with arrows and other signs.</summary>
    public static readonly string[] Files =
    [
        "/usr/share/fonts/truetype/quicksand/Quicksand-Medium.ttf",
        "/usr/share/fonts/truetype/droid/DroidSansFallbackFull.ttf",
        "/usr/share/fonts/truetype/dejavu/DejaVuSans.ttf",
    ];

    public const string Bold = "/usr/share/fonts/truetype/quicksand/Quicksand-Bold.ttf";

    /// <summary>What is missing and how to get it, or null.</summary>
    public static string Missing() => Files.Append(Bold).FirstOrDefault(f => !File.Exists(f)) is { } file
        ? "the file " + file + "; install the packages fonts-quicksand, fonts-droid-fallback and fonts-dejavu-core" : null;
}
