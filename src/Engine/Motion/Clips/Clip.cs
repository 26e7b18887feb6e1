namespace Engine;

/// <summary>
/// A recorded movement: for interface panels, 3D figures and flat figures alike. It is shared by all who play it; events
/// may be added while it plays.
/// </summary>
public sealed class Clip : EngineObject
{
    /// <summary>Seconds.</summary>
    public float length = 1;
    public bool loop;
    public List<ClipTrack> tracks = new();
    public List<ClipEvent> events = new();

    public void AddEvent(ClipEvent e)
    {
        int place = events.FindIndex(other => other.time > e.time);
        events.Insert(place < 0 ? events.Count : place, e);
    }

    /// <summary>Writes the state at a time onto an object, at once; only what has tracks. Each frame a <see cref="ClipSampler"/> does it cheaper.</summary>
    public void Sample(GameObject target, float time) => new ClipSampler(target).Sample(this, time);
}
