namespace Engine;

/// <summary>
/// Acts for one clip, or as the mixer of one track, in one playback. Graph start and graph stop come for every clip, also
/// for one that is never reached; the others while it plays.
/// </summary>
public abstract class TimelineBehaviour
{
    /// <summary>The playback starts: prepare.</summary>
    public virtual void OnGraphStart(Playable playable) { }

    /// <summary>The clip begins.</summary>
    public virtual void OnPlay(Playable playable) { }

    /// <summary>Each frame while the clip plays, and once at its very end.</summary>
    public virtual void OnFrame(Playable playable) { }

    /// <summary>The clip ended, or was playing when the playback stopped: then <see cref="Playable.frameTime"/> is 0.</summary>
    public virtual void OnPause(Playable playable) { }

    /// <summary>The playback stopped: release what graph start made.</summary>
    public virtual void OnGraphStop(Playable playable) { }

    internal TimelineBehaviour Copy() => (TimelineBehaviour)MemberwiseClone();
}
