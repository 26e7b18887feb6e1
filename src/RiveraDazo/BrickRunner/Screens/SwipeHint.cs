namespace BrickRunnerEnter;

/// <summary>On the hint's hand: swipes where the way is free.</summary>
public class SwipeHint : HintedMove
{
    /// <summary>Half a swipe, in units of the screen.</summary>
    const float Reach = 87;

    static readonly Vector2[] ways = [Vector2.left, Vector2.right, Vector2.up, Vector2.down];

    Vector2 middle, way;

    public override void Awake() => middle = ((Rectangle)transform).anchoredPosition;

    public override void OnEnable()
    {
        way = ways[PlayerControl.instance.FreeWay()];
        base.OnEnable();
    }

    protected override void Show(float share) => ((Rectangle)transform).anchoredPosition = middle + way * (Reach * (2 * share - 1));
}
