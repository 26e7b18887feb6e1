namespace MischievousDog;

/// <summary>Is pushed by explosions.</summary>
public class ExplosionReceiver : Component
{
    const int Reached = 1 << 12;

    public Body2D rg;
    public GameObject explosionReceivedVFX;

    /// <summary>The most speed that an explosion leaves it, along each axis. (The name is fixed.)</summary>
    public Vector2 maxVelicity = new(8, 8);

    /// <summary>Blows up instead.</summary>
    public bool isBomb;

    /// <summary>Pushes everything around a place away from it.</summary>
    /// <param name="but">What blows up there itself.</param>
    internal static void Blast(Vector2 center, float range, float force, BombScene but = null)
    {
        foreach (Collider2D found in Physics2D.Overlap(Probe2D.Circle(center, range), Reached))
        {
            var receiver = found.GetComponent<ExplosionReceiver>();
            if (receiver == null) continue;
            Vector2 at = found.transform.position;
            if (!receiver.isBomb) receiver.AddExplosionForce((at - center).normalized * force, at);
            else if (receiver.GetComponent<BombScene>() is var bomb && bomb != but) bomb.Explode();
        }
    }

    public void AddExplosionForce(Vector2 force, Vector3 VFXPos)
    {
        // What moves against the push stops first.
        Vector2 v = rg.velocity;
        rg.velocity = new Vector2(v.x * force.x > 0 ? v.x : 0, v.y * force.y > 0 ? v.y : 0);
        rg.AddForce(force, ForceMode.Impulse);
        rg.velocity = ClampVelocity(rg.velocity);
        if (explosionReceivedVFX != null) Copy(explosionReceivedVFX, VFXPos, Rotation.identity, MischievousDogBehaviour.Instance.toolTransform);
    }

    public Vector2 ClampVelocity(Vector2 v) => new(Math.Clamp(v.x, -maxVelicity.x, maxVelicity.x), Math.Clamp(v.y, -maxVelicity.y, maxVelicity.y));
}
