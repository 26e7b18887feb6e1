/*
 * Flies straight out of a cannon with a fixed push, and reports its first hit on something tagged
 * "CanBeGrabbed" along with its own place and damage.
 */
namespace DrawPunchEnter;

/// <summary>A ball of a cannon that the player sets off.</summary>
public class BulletTrapItemView(GameObject item, BulletType type) : FlyingItemView(item, type)
{
    const float Force = 1200, Push = 6.5f;

    int Damage;

    /// <summary>
    /// Replaces the 2 seconds that FlyingItemView grants by default.
    /// </summary>
    protected override float moveTime => 0.65f;

    public void SetData(Transform spawn, int damage)
    {
        Damage = damage;
        Launch(spawn);
        // Launch must come first, as it sets dir.
        rb.AddForce(dir * Force);
    }

    protected override void OnColliderEnter(Collision collision)
    {
        if (isHit || State != ItemState.Use || collision.gameObject.tag != "CanBeGrabbed") return;
        isHit = true;
        Send.SendMsg(SendType.PlayerTrapATK, collision.gameObject, Trans.position, Damage, Push);
    }
}
