namespace DriftPark;

/// <summary>
/// Where a car goes for an aim. It swings out to the side of the finger, comes back the other way, and leaves the end of the way
/// sideways. All that counts of the aim is how far to the side it lies.
/// </summary>
public static class DriftWay
{
    /// <summary>Points of a way, and degrees that a car turns for each unit of the aim.</summary>
    public const int Steps = 30;
    public const float AimDegrees = 16;

    /// <summary>How deep the way goes, what a turned car gives of that at 60 degrees, and how deep the swing lies.</summary>
    public const float Depth = 19, TurnedDepth = -10, SwingDepth = 13;

    /// <summary>Degrees of aim at which the way is longest and the turn full.</summary>
    public const float FullAim = 40;

    /// <summary>The speed with which the slide begins, in units a second.</summary>
    public const float SlideSpeed = 35;

    /// <summary>The first level is gentler.</summary>
    public static float Yaw(float aim, float degrees, bool isFirst) => Math.Clamp(aim, isFirst ? -0.5f : -2.5f, isFirst ? 0.5f : 2.5f) * degrees;

    /// <summary>The place above the ground after each of as many steps.</summary>
    public static void Fill(Vector3[] path, Vector3 start, float aim, float middle, float end, float height, bool isFirst)
    {
        float swing = isFirst ? Math.Clamp(5.5f * aim, -3, 3) : Math.Clamp(5.5f * aim, -18, 18);
        Vector3 p1 = new(swing, 0, middle), p2 = new(isFirst ? Math.Clamp(aim, -2, 2) : EndX(aim), 0, end);
        for (int i = 0; i < path.Length; i++)
        {
            float t = (i + 1f) / path.Length;
            // Kept: the weights add up to more than 1, which makes the way longer than its points.
            Vector3 place = (1 - t) * (1 - t) * start + 3 * t * (1 - t) * p1 + 1.25f * t * t * p2;
            place.y = height;
            path[i] = place;
        }
    }

    /// <summary>Beyond 5 the end folds back, twice as fast, and goes over to the other side.</summary>
    static float EndX(float aim)
    {
        float x = Math.Clamp(2 * aim, -11, 11);
        return x > 5 ? 5 - 2 * (x - 5) : x < -5 ? -5 - 2 * (x + 5) : x;
    }

    /// <summary>How much of a full turn an aim gives, 0 to 1.</summary>
    /// <param name="yaw">Degrees, to the left from 360 down.</param>
    public static float Share(float yaw) => Math.Clamp((yaw > 180 ? 360 - yaw : yaw) / FullAim, 0, 1);

    /// <summary>Where the nose points at the end: an aim to the right turns it to the left.</summary>
    public static float EndYaw(float share, bool isLeft) => Maths.Lerp(90, 180, share) * (isLeft ? 1 : -1);

    /// <summary>Where a car will stand that nothing holds up: it leaves the way sideways, and the ground slows it down.</summary>
    /// <param name="end">Of the way.</param>
    /// <param name="yaw">Of the aim, in degrees, to the left from 360 down.</param>
    public static (Vector3 place, float yaw) Rest(Vector3 end, float yaw, float drag)
    {
        bool isLeft = yaw > 180;
        float turned = EndYaw(Share(yaw), isLeft);
        Vector3 side = Rotation.Euler(0, turned, 0) * (isLeft ? Vector3.left : Vector3.right);
        // The ground slows it down before its first step already.
        return (end + side * SlideSpeed * (1 / drag - Clock.fixedDeltaTime), turned);
    }
}
