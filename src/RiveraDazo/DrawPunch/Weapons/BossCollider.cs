/*
 * Reports what an axe runs into if it is tagged "CanBeGrabbed"; BossWeaponProxy listens and passes
 * it on.
 */
namespace DrawPunchEnter;

/// <summary>On an axe of the boss.</summary>
public class BossCollider : Component
{
    [NotStored] public Action<GameObject> playerEnter;

    public override void OnCollisionEnter(Collision collision)
    {
        if (collision.gameObject.tag == "CanBeGrabbed") playerEnter?.Invoke(collision.gameObject);
    }
}
