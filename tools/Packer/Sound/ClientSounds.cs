using Engine;

namespace Packer.Sound;

/// <summary>
/// What the client's player calls by number. The endings are those that it asks for; its reader goes by the first bytes.
/// </summary>
static class ClientSounds
{
    public static readonly Dictionary<string, Func<SoundClip>> All = new()
    {
        ["art/sound/ui/300001.mp3"] = SoundEffects.All["click"],
        ["art/sound/ui/300042.mp3"] = SoundEffects.All["whoosh"],
        ["art/sound/ui/300043.mp3"] = SoundEffects.All["win"],
        ["art/sound/ui/300044.mp3"] = SoundEffects.All["lose"],
        ["art/sound/bgm/1.mp3"] = Music.All["calm1"],
        ["art/sound/bgm/2.mp3"] = Music.All["calm2"],
        ["art/sound/bgm/3.ogg"] = Sea,
        ["art/sound/hero/1.mp3"] = () => new Synth(0.7f).Tone(0, 0.3f, 210, 330, 1, 0.03f, 0.9f).Tone(0.22f, 0.48f, 330, 240, 0.9f, 0.05f, 0.8f).Finish(0.5f),
    };

    /// <summary>Waves that roll onto a beach, one into the next.</summary>
    static SoundClip Sea()
    {
        var synth = new Synth(16, loops: true);
        for (int i = 0; i < 4; i++)
            synth.Rush(i * 4, 7, 300, 900 - i % 2 * 200, 1, 2.4f).Rush(i * 4 + 2, 4, 1500, 500, 0.3f, 1);
        return synth.Finish(0.3f);
    }
}
