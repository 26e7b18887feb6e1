namespace DiceMan;

public static class Projectile
{
    /// <summary>The velocity with which something thrown from one point passes through another.</summary>
    /// <param name="a">How much the flight is bent: below 0, and the flatter the nearer to it.</param>
    public static Vector3 VelocityByA(Vector3 start, Vector3 end, float a)
    {
        Vector3 way = end - start;
        float far = MathF.Sqrt(way.x * way.x + way.z * way.z), speed = MathF.Sqrt(Physics.gravity.y / (2 * a));
        return speed * new Vector3(way.x / far, way.y / far - a * far, way.z / far);
    }

    /// <summary>Points of a flight, evenly in time.</summary>
    public static void Positions(Vector3 origin, Vector3 originVelocity, float distance, int count, float gAcceleration, Vector3[] positions)
    {
        positions[0] = origin;
        float step = distance / MathF.Sqrt(originVelocity.x * originVelocity.x + originVelocity.z * originVelocity.z) / (count - 1);
        for (int k = 1; k < positions.Length; k++)
        {
            float t = k * step;
            positions[k] = origin + originVelocity * t + new Vector3(0, 0.5f * gAcceleration * t * t, 0);
        }
    }
}
