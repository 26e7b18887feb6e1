namespace RiveraDazo.Kits.Tweening;

/// <summary>A tween of an object's place, turn or scale, by single axes.</summary>
public abstract class PlaceTween : StateTween<Vector3>, Tweenable
{
    /// <summary>Which axes it leads; the others stay free.</summary>
    public bool x = true, y = true, z = true;

    /// <summary>The values count from what the object had at first.</summary>
    public bool relative;

    Vector3? origin;

    protected Vector3 first => origin ??= current;

    protected abstract Vector3 current { get; set; }

    public override void SetValue(Vector3 value)
    {
        curValue = value;
        if (relative) value += first;
        Vector3 now = current;
        current = new Vector3(x ? value.x : now.x, y ? value.y : now.y, z ? value.z : now.z);
    }

    protected override Tween Lead(Vector3 end, float seconds) => Tweens.To(() => curValue, SetValue, end, seconds);
}
