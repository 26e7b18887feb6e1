/*
 * Moves a value towards its target like a damped spring, with the speed carried in by reference;
 * the vector and angle forms both rest on the one for single numbers.
 */
namespace Engine;

/// <summary>Follows a moving target softly and never past it. The caller keeps the speed between calls.</summary>
public static class Follow
{
    public static float Value(float now, float target, ref float speed, float smoothTime, float step)
    {
        smoothTime = MathF.Max(0.0001f, smoothTime);
        float pull = 2 / smoothTime, x = pull * step;
        // Approximates exp(-x) and stays between 0 and 1 for steps from zero up, so long frames
        // remain stable: x = 1 gives 1 / 2.715, about 0.368.
        float fade = 1 / (1 + x + 0.48f * x * x + 0.235f * x * x * x);
        float way = now - target, carried = (speed + pull * way) * step;
        float next = target + (way + carried) * fade;
        speed = (speed - pull * carried) * fade;
        // The comparisons agree once next has passed the target: from 0 towards 10, a next of 10.2
        // returns 10 with speed 0.
        if (target > now != next > target) return next;
        speed = 0;
        return target;
    }

    public static float Value(float now, float target, ref float speed, float smoothTime) => Value(now, target, ref speed, smoothTime, Clock.deltaTime);

    public static Vector3 Value(Vector3 now, Vector3 target, ref Vector3 speed, float smoothTime) => new(
        Value(now.x, target.x, ref speed.x, smoothTime), Value(now.y, target.y, ref speed.y, smoothTime), Value(now.z, target.z, ref speed.z, smoothTime));

    /// <summary>The short way round, in degrees.</summary>
    public static float Angle(float now, float target, ref float speed, float smoothTime) =>
        Value(now, now + Maths.DeltaAngle(now, target), ref speed, smoothTime);
}
