namespace RiveraDazo.Kits.Tweening;

/// <summary>Width and height of an element of the interface, against its anchors.</summary>
public class TweenSize : StateTween<Vector2>
{
    public bool startState;

    /// <summary>Which sides it leads; the other stays free.</summary>
    public bool x = true, y = true;

    /// <summary>The values count from the size that the element had at first.</summary>
    public bool relative;

    Vector3? originValue;

    public TweenSize() => (valueIn, valueOut) = (new Vector2(100, 100), new Vector2(50, 50));

    public Rectangle RectTransform => transform as Rectangle;
    public Vector3 OriginValue => originValue ??= RectTransform != null ? RectTransform.sizeDelta : Vector3.zero;

    public override void Start()
    {
        if (!ignoreStartState) ForceSetState(startState);
    }

    public override void SetValue(Vector2 value)
    {
        curValue = value;
        if (!RectTransform.Exists(out Rectangle place)) return;
        if (relative) value += (Vector2)OriginValue;
        Vector2 now = place.sizeDelta;
        place.sizeDelta = new Vector2(x ? value.x : now.x, y ? value.y : now.y);
    }

    protected override Tween Lead(Vector2 end, float seconds) => Tweens.To(() => curValue, SetValue, end, seconds);
}
