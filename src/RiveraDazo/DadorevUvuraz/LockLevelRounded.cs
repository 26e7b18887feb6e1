namespace DadorevUvurazEnter;

/// <summary>A round field that a shot sets turning.</summary>
public class LockLevelRounded : Component
{
    /// <param name="target">Where the shot was aimed.</param>
    /// <param name="position">Where it has landed.</param>
    public void Rotate(Vector3 target, Vector3 position)
    {
        float way = MathF.Sign(position.x - transform.position.x);
        transform.TweenLocalRotation(new Vector3(0, 0, way * 30), 0.5f, Turning.Added);
    }
}
