using RiveraDazo.Kelbrin.Vorrik;

namespace RiveraDazo.Kelbrin;

/// <summary>A piece of a level that is built along a spline.</summary>
public abstract class SplineComputeObject : VorqMono
{
    /// <summary>It follows the spline.</summary>
    public SplineUser user;

    /// <summary>Build it anew whenever the spline changes.</summary>
    public bool autoUpdate;

    public override void OnEnable()
    {
        if (user == null) user = GetComponent<SplineUser>();
        if (user != null && user.spline != null) user.spline.changed += OnSplineChanged;
    }

    public override void OnDisable() { if (user != null && user.spline != null) user.spline.changed -= OnSplineChanged; }

    public virtual void OnSplineChanged() { }
    public virtual void OnRunGame() { }

    /// <summary>Puts away what was built.</summary>
    public virtual void ToData() { }
    public virtual void FromData() { }
}
