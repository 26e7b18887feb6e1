/*
 * Looks up the mixer groups once in Initialize and keeps them in static fields, which are null
 * before that call.
 */
namespace Ostrel.Battle;

/// <summary>The mixer groups that a battle's sounds run through.</summary>
[ScriptSlots]
public class BattleAudio
{
    public static SoundGroup master, bgm, sfx, ui, battle;

    public static void Initialize(SoundMixer mixer)
    {
        master = First(mixer, "Master");
        bgm = First(mixer, "Master/BGM");
        sfx = First(mixer, "Master/SFX");
        ui = First(mixer, "Master/UI");
        battle = First(mixer, "Master/SFX/Battle");
    }

    /// <summary>
    /// The pattern fails on an empty result and on null alike, so a missing group gives null
    /// instead of an exception.
    /// </summary>
    static SoundGroup First(SoundMixer mixer, string path) => mixer.FindGroups(path) is [var first, ..] ? first : null;
}
