/*
 * Hands an asset's bytes to SoundFile, which ignores the ending, and puts the asset's path before
 * the message if decoding fails.
 */
namespace Engine;

/// <summary>Reads ".ogg", ".mp3" and ".wav" files.</summary>
sealed class SoundReader(string handled) : AssetReader
{
    public override string ending => handled;
    public override bool isRecord => false;

    public override EngineObject Read(AssetSource source)
    {
        try { return SoundFile.Decode(source.bytes); }
        catch (FormatException e) { throw new FormatException(source.path + ": " + e.Message, e); }
    }
}
