namespace RiveraDazo.Kits.Launch;

public class TransformHelper<TCopy> : FindChild where TCopy : ILaunchCopy
{
    /// <param name="target">A point or a direction, as the game has it.</param>
    /// <param name="rotationSpeed">How much of the way, from 0 to 1.</param>
    public static void LookAtTarget(Vector3 target, Transform transform, float rotationSpeed)
    {
        Vector3 direction = TCopy.turnsToPoint ? target - transform.position : target;
        if (direction != Vector3.zero) transform.rotation = Rotation.Lerp(transform.rotation, Rotation.LookRotation(direction), rotationSpeed);
    }

    public static Vector3 BezierPoint(float t, Vector3 p0, Vector3 p1, Vector3 p2, Vector3 p3)
    {
        float u = 1 - t;
        return u * u * u * p0 + 3 * u * u * t * p1 + 3 * u * t * t * p2 + t * t * t * p3;
    }

    /// <summary>On the canvas of the normal windows, from its middle.</summary>
    public static Vector3 WorldToScreen(Vector3 worldPos)
    {
        Vector2 size = UIRootTwoD<TCopy>.Instance.normalCanvas.rectangle.rect.size;
        Vector3 point = Camera.main.WorldToScreenPoint(worldPos);
        return new Vector3(point.x * size.x / Screen.width - size.x / 2, point.y * size.y / Screen.height - size.y / 2, 0);
    }
}
