using System.IO;
using Engine;

namespace Packer.Fonts;

/// <summary>Puts free fonts of the system into the content, so that none has to lie in the repository.</summary>
sealed class FontGenerator : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        if (SystemFonts.Missing() is { } missing) throw new FileNotFoundException("there is no " + missing);
        return SystemFonts.Files.Append(SystemFonts.Bold).Select(file => new GeneratedFile("fonts/" + Path.GetFileName(file).ToLowerInvariant(), File.ReadAllBytes(file)));
    }
}
