namespace Ostrel.Common;

/// <summary>Passes texts on from animation clips.</summary>
[ScriptSlots]
public class AnimEvent : Component
{
    public event Action<string> animEvent;

    /// <summary>Called by clips. (The name is fixed: clips use it.)</summary>
    public void SenAnimEvent(string msg) => Guard.Each(animEvent, tell => tell(msg), this);
}
