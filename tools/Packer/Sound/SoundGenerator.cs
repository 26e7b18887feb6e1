using Engine;

namespace Packer.Sound;

/// <summary>All sounds that nobody recorded: effects and calm music.</summary>
sealed class SoundGenerator : Generator
{
    public override IEnumerable<GeneratedFile> Make() =>
        SoundEffects.All.Concat(Music.All).Select(sound => new GeneratedFile("sound/" + sound.Key + ".wav", sound.Value()))
            .Concat(ClientSounds.All.Select(sound => new GeneratedFile(sound.Key, sound.Value())));
}
