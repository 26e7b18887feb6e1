/*
 * Wraps a director so that a skill's timeline can be put on it, bound, played and taken off again.
 * SetPlayableAsset has to come before Bind, which hands director and timeline to the caller's
 * action. Stop takes the timeline away, so the next skill starts again with SetPlayableAsset.
 */
namespace Ostrel.Battle;

/// <summary>A timeline director that is lent to one skill after another.</summary>
[ScriptSlots]
public class PlayableDirectorInfo
{
    public TimelineDirector director;
    public GameObject owner;

    public PlayableDirectorInfo(TimelineDirector director, GameObject owner)
    {
        this.director = director;
        this.owner = owner;
        name = owner.name;
    }

    /// <summary>The owner's, when this was made.</summary>
    public string name { get; }

    public TimelineDirector GetPlayableDirector() => director;

    public void SetPlayableAsset(Timeline skill)
    {
        if (director == null) Log.Error("director is null");
        else director.timeline = skill;
    }

    public void Bind(Action<TimelineDirector, Timeline> bindAction)
    {
        if (director == null || director.timeline == null) Log.Error("Init director first");
        else if (bindAction is null) Log.Error("bindAction is null");
        else bindAction(director, director.timeline);
    }

    public void Play()
    {
        if (director == null) return;
        // Stop switches the director off, so each start has to switch it on.
        director.enabled = true;
        director.Play();
    }

    public void Stop()
    {
        if (director == null)
        {
            Log.Error("director is null");
            return;
        }
        director.timeline = null;
        director.enabled = false;
    }

    public void Destroy()
    {
        // While the director is still known; afterwards Play does nothing and IsPlaying is false.
        Stop();
        director = null;
        Objects.Destroy(owner);
        owner = null;
    }

    public bool IsPlaying() => director != null && director.timeline != null && director.isPlaying;
}
