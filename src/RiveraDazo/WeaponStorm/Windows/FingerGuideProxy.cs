/*
 * Moves a finger image round two touching circles in turn, beginning at the point where they touch
 * each time it is enabled. Update steps the angle and places the finger, and Turn changes circles
 * after each full round.
 */
namespace WeaponStormEnter;

/// <summary>The first level's hint: a finger that draws a lying eight.</summary>
public class FingerGuideProxy : Component
{
    /// <summary>Degrees a frame.</summary>
    public float speed = 7.5f;

    public float radius = 50, curAngle;
    public Vector2 circleCenter;

    /// <summary>Round the left or the right circle: -1 or 1.</summary>
    public int dir;

    public Rectangle teachRT;
    public TrailRenderer trailRenderer;

    public override void Awake()
    {
        teachRT = Util.GetChildControl<Rectangle>(gameObject, "imgFinger");
        trailRenderer = Util.GetChildControl<TrailRenderer>(gameObject, "imgFinger/Trail");
    }

    public override void OnEnable()
    {
        teachRT.anchoredPosition = Vector2.zero;
        (curAngle, dir, circleCenter) = (0, -1, new Vector2(-radius, 0));
    }

    public override void Update()
    {
        // The circles touch at the origin, at 0 degrees of the left one and 180 of the right. From
        // 0 the angle reaches -360 after 48 steps of 7.5; -180 on the right circle is the same
        // point, so the finger does not jump.
        if (dir < 0 && curAngle <= -360) Turn(-180, 1);
        else if (dir > 0 && curAngle >= 180) Turn(0, -1);
        curAngle += speed * dir;
        float angle = curAngle * Maths.ToRadians;
        teachRT.anchoredPosition = circleCenter + new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * radius;
    }

    void Turn(float angle, int way)
    {
        (curAngle, dir) = (angle, way);
        circleCenter.x = -circleCenter.x;
    }

    public override void OnDisable()
    {
        if (trailRenderer != null) trailRenderer.Clear();
    }
}
