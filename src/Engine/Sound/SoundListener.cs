namespace Engine;

/// <summary>The ears: placed sounds are heard from here. Of several the one that was enabled last counts.</summary>
public sealed class SoundListener : Component
{
    static readonly List<SoundListener> working = new();

    /// <summary>Null when none is enabled; placed sounds then play flat.</summary>
    public static SoundListener current => working.Count > 0 ? working[^1] : null;

    /// <summary>How loud everything is in the end, whatever mixers and sources say: 0 is silence, 1 leaves it as it is.</summary>
    public static float volume { get; set; } = 1;

    public override void OnEnable() => working.Add(this);
    public override void OnDisable() => working.Remove(this);

    internal static void Reset()
    {
        working.Clear();
        volume = 1;
    }
}
