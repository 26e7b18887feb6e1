using System.Collections.Generic;

namespace Packer.Kit;

/// <summary>The sprites of one game: an atlas "sprites.png" in its folder.</summary>
abstract class GameSprites : Generator
{
    /// <summary>Below the games' folder.</summary>
    protected abstract string Game { get; }
    protected abstract IEnumerable<Drawn> Sprites { get; }

    public override IEnumerable<GeneratedFile> Make()
    {
        (byte[] picture, string description) = Atlas.Paint(Sprites, 1024);
        yield return new GeneratedFile("riveradazo/" + Game + "/sprites.png", picture, description);
    }
}
