using Ostrel.Battle;

namespace Ostrel.Script;

/// <summary>
/// Holds the mixer, and the volume and mute of its four channel groups in decibels. What is set before it exists is
/// applied when it starts.
/// </summary>
[ScriptSlots]
public class SoundEngine : Component
{
    public enum ChannelGroup { Master, UI, SFX, BGM }

    const float Silence = -80, Loudest = 20;

    public static SoundEngine Instance;

    // All in the order of ChannelGroup.
    public static string[] volumeProperty = ["VolumeMaster", "VolumeUI", "VolumeSFX", "VolumeBGM"];
    public static float[] volumes = new float[4];
    public static bool[] muted = new bool[4];

    public SoundMixer mixer;
    SoundGroup music, effects;

    public override void Awake()
    {
        Instance = this;
        BattleAudio.Initialize(mixer);
        (music, effects) = (mixer.FindGroups("Master/BGM").FirstOrDefault(), mixer.FindGroups("Master/SFX").FirstOrDefault());
        // After a game the mixer has its old volumes again; these go with it.
        PlayScope.Setting("sound volumes", static () => (volumes.ToArray(), muted.ToArray()), static kept => (volumes, muted) = kept);
    }

    /// <summary>Seconds. Loops up to this length are tyres, steps or water; longer ones are music.</summary>
    const float LongestEffect = 9;

    /// <summary>Most sounds of mini-games name no group, but the player's volumes are meant for them too.</summary>
    internal static SoundGroup GroupInGames(SoundSource source) =>
        Instance == null ? null : source.loop && source.clip != null && source.clip.length > LongestEffect ? Instance.music : Instance.effects;

    public override void Start() => SyncProperty();

    public override void OnDestroy() => Instance = null;

    public static void SetVolume(ChannelGroup group, float volume)
    {
        if (!IsKnown(group)) return;
        volumes[(int)group] = volume;
        if (Instance != null) Instance.mixer.SetFloat(volumeProperty[(int)group], muted[(int)group] ? Silence : Math.Clamp(volume, Silence, Loudest));
    }

    public static float GetVolume(ChannelGroup group) => IsKnown(group) ? volumes[(int)group] : 1;

    public static void SetMute(ChannelGroup group, bool mute)
    {
        if (!IsKnown(group)) return;
        muted[(int)group] = mute;
        if (Instance == null) return;
        string name = volumeProperty[(int)group];
        float volume = Instance.Apply(group);
        Log.Info(FormattableString.Invariant($"Set {name} to {volume}dB"));
    }

    public static bool GetMute(ChannelGroup group) => IsKnown(group) && muted[(int)group];

    /// <summary>Sets a named value of the mixer that has a group of this path.</summary>
    public static void SetFloat(string group, string name, float value)
    {
        if (Instance != null && Instance.mixer.FindGroups(group) is [var first, ..]) first.mixer.SetFloat(name, value);
    }

    public void SyncProperty()
    {
        foreach (ChannelGroup group in new[] { ChannelGroup.Master, ChannelGroup.UI, ChannelGroup.SFX, ChannelGroup.BGM }) Apply(group);
    }

    // The mixer gets the volume as it was asked for, and limits what is heard.
    float Apply(ChannelGroup group)
    {
        float volume = muted[(int)group] ? Silence : volumes[(int)group];
        mixer.SetFloat(volumeProperty[(int)group], volume);
        return volume;
    }

    static bool IsKnown(ChannelGroup group) => group is >= ChannelGroup.Master and <= ChannelGroup.BGM;
}
