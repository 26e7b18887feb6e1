namespace BrickRunnerEnter;

/// <summary>On the hint's hand: swipes where the way is free.</summary>
public class SwipeHint : Component
{
    /// <summary>Of the hand's clip; and half a swipe, in units of the screen.</summary>
    const float Seconds = 1.4f, Reach = 87;

    static readonly Vector2[] ways = [Vector2.left, Vector2.right, Vector2.up, Vector2.down];

    Vector2 middle, way;
    float began;

    public override void Awake() => middle = ((Rectangle)transform).anchoredPosition;

    public override void OnEnable()
    {
        way = ways[PlayerControl.instance.FreeWay()];
        began = Clock.time;
        Update();
    }

    public override void Update()
    {
        float share = (Clock.time - began) % Seconds / Seconds;
        ((Rectangle)transform).anchoredPosition = middle + way * (Reach * (2 * Maths.SmoothStep(0, 1, share) - 1));
    }
}
