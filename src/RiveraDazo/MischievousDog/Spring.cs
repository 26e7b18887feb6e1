/*
 * Turns the fall of birds, blocks and dogs into a capped jump along its own up.
 */
namespace MischievousDog;

/// <summary>Throws back what falls on it.</summary>
public class Spring : Component
{
    const float Kept = 0.8f, MostSpeed = 12;

    public float SpringForce = 10;

    /// <summary>What is seen to spring.</summary>
    public Transform tr;

    public override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.body == null || (other.tag != TagConfig.bulletTag && other.tag != TagConfig.blockTag && other.tag != TagConfig.dogTag)) return;
        Squash();
        Vector2 up = transform.up, v = other.body.velocity;
        // What already moves away or sideways keeps its speed, though the squash has run.
        if (Vector2.Dot(v, up) >= 0) return;
        // With up (0, 1), a v of (3, -5) becomes (2.4, 4) + (0, 10) = (2.4, 14), about 14.2 long,
        // which is then cut to 12.
        v = (Vector2)Vector3.Reflect(v, up) * Kept + up * SpringForce;
        other.body.velocity = v.magnitude > MostSpeed ? v.normalized * MostSpeed : v;
    }

    void Squash()
    {
        Tweens.Stop(this);
        float width = tr.localScale.x;
        Tweens.Sequence().Append(tr.TweenScaleAxis(1, width * 1.2f, 0.3f)).Append(tr.TweenScaleAxis(1, width, 0.5f)).TiedTo(this);
    }
}
