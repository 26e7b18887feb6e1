using System.Text;
using Engine;

namespace Art;

/// <param name="path">Below the content root: "art/coin.png".</param>
/// <param name="bytes">The whole file.</param>
/// <param name="description">What a ".yaml" file beside it would say, or null: the sprites of a picture, the settings of a sound.</param>
public sealed record GeneratedFile(string path, byte[] bytes, string description = null)
{
    public GeneratedFile(string path, string text, string description = null) : this(path, Encoding.UTF8.GetBytes(text), description) { }
    public GeneratedFile(string path, SoundClip clip) : this(path, SoundFile.ToWave(clip)) { }
}
