namespace RiveraDazo.Kits;

/// <summary>Plays sounds over each other, each on a source that is idle. The sources only grow in number.</summary>
/// <param name="holder">Carries the sources.</param>
public sealed class IdleSources(GameObject holder)
{
    public readonly List<SoundSource> sources = new();

    public void Play(SoundClip clip, bool loop = false, float from = 0)
    {
        SoundSource source = sources.Find(s => !s.isPlaying);
        if (source == null) sources.Add(source = holder.AddComponent<SoundSource>());
        source.clip = clip;
        source.loop = loop;
        source.Play();
        if (from > 0) source.time = from;
    }
}
