/*
 * A base whose empty methods subclasses override; only OnValidate does work, taking the SplineUser
 * of the same object when none is set.
 */
using RiveraDazo.ZadeDud.Vorrik;

namespace RiveraDazo.ZadeDud;

/// <summary>Something that fills what a closed spline surrounds.</summary>
public class BubbleSplineObject : VorqMono
{
    public SplineUser user;
    public bool autoUpdate;

    /// <summary>
    /// Reads user first, so user must be set by then.
    /// </summary>
    public Spline spline => user.spline != null ? user.spline : GetComponent<Spline>();

    public virtual void OnValidate() { if (user == null) user = GetComponent<SplineUser>(); }
    public virtual void OnSplineChanged() { }
    public virtual void OnRunGame() { }
    public virtual void ToData() { }
    public virtual void FromData() { }
}
