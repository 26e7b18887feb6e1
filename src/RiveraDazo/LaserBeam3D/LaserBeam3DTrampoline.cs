/*
 * Makes the visible part swell and spring back when a body on a chosen layer leaves with a speed
 * of at least LeastSpeed.
 */
namespace LaserBeam3D;

public class LaserBeam3DTrampoline : Component
{
    const float LeastSpeed = 1, Seconds = 0.1f;

    /// <summary>What one sees of it.</summary>
    public Transform TTransform;
    public LayerMask m_LayerMask;

    public override void OnCollisionExit2D(Collision2D collision)
    {
        if (!m_LayerMask.Holds(collision.collider) || !collision.body.Exists(out Body2D body) || body.velocity.magnitude < LeastSpeed) return;
        // A bounce within the last one's tween would otherwise leave two tweens pulling at the
        // same scale.
        Tweens.Stop(TTransform);
        TTransform.TweenScale(new Vector3(1.1f, 1.2f, 1), Seconds).Ease(Ease.BounceOut).OnEnd(() => TTransform.TweenScale(1, Seconds));
    }
}
