namespace Engine;

public sealed partial class SoundSource
{
    /// <summary>Placed sounds are at full volume up to the first distance and silent from the second, in metres.</summary>
    const float Near = 1, Far = 500;

    static readonly List<SoundSource> working = new();
    bool isTemporary;

    public override void OnEnable()
    {
        working.Add(this);
        if (playOnStart && _clip != null) Play();
    }

    public override void OnDisable()
    {
        working.Remove(this);
        Stop();
    }

    /// <summary>Once a frame: what was set since the last one reaches the sounds that already play.</summary>
    internal static void FollowAll()
    {
        for (int i = working.Count - 1; i >= 0; i--)
        {
            SoundSource source = working[i];
            source.others.RemoveAll(static v => v.ended);
            if (source.own is not null) source.Tell(source.own);
            foreach (Voice voice in source.others) source.Tell(voice);
            if (source.isTemporary && !source.isPlaying) Destroy(source.gameObject);
        }
    }

    void Tell(Voice voice)
    {
        (float left, float right) = mute ? (0, 0) : Heard();
        voice.left = left * _volume * voice.volume;
        voice.right = right * _volume * voice.volume;
        voice.step = Math.Max(0, pitch) * voice.speed * voice.clip.rate / SoundMix.Rate;
        voice.loops = loop && voice == own;
        voice.paused = paused;
        SoundGroup way = group == null ? owner?.soundGroup?.Invoke(this) : group;
        if (voice.group != way) SoundMix.Move(voice, way);
    }

    (float left, float right) Heard()
    {
        float blend = Maths.Clamp01(spatialBlend);
        if (blend == 0 || SoundListener.current is not { } listener) return (1, 1);
        Vector3 way = transform.position - listener.transform.position;
        float distance = way.magnitude, volume = distance >= Far ? 0 : Near / MathF.Max(Near, distance);
        float side = distance < 1e-4f ? 0 : Vector3.Dot(way / distance, listener.transform.right);
        return (Maths.Lerp(1, volume * MathF.Min(1, 1 - side), blend), Maths.Lerp(1, volume * MathF.Min(1, 1 + side), blend));
    }

    /// <summary>A closed game is silent, also where its sources live on.</summary>
    internal static void StopOwnedBy(PlayScope scope)
    {
        foreach (SoundSource source in working)
            if (source.owner == scope) source.Stop();
    }

    internal static void Reset() => working.Clear();
}
