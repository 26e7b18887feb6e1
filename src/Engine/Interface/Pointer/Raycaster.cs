namespace Engine;

/// <summary>Finds what lies under a pointer.</summary>
public abstract class Raycaster : Component
{
    internal static readonly List<Raycaster> all = new();

    /// <summary>The camera it looks through; null for overlays.</summary>
    public abstract Camera eventCamera { get; }

    // Compared before anything else; overlay canvases stand above all others.
    public virtual int sortOrderPriority => int.MinValue;
    public virtual int renderOrderPriority => int.MinValue;

    /// <summary>Appends the hits at the event's position.</summary>
    public abstract void Raycast(PointerEvent e, List<PointerHit> into);

    public override void OnEnable() => all.Add(this);
    public override void OnDisable() => all.Remove(this);
}
