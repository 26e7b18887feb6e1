/*
 * Once FakeReachProgress has named a target, Update pulls the bubble towards it and switches it
 * off when it is near.
 */
namespace RiveraDazo.ZadeDud;

/// <summary>A bubble that is swallowed already flies into the mouth.</summary>
public class BubbleFakeFly : Component
{
    const float Quickness = 15, Reached = 0.5f;

    [NotStored] public Transform target;

    public void FakeReachProgress(Transform trans)
    {
        target = trans;
        // Without physics and collider nothing else can touch the bubble on its way.
        GetComponent<Body2D>().simulated = false;
        GetComponent<CircleCollider2D>().enabled = false;
    }

    public override void Update()
    {
        if (target == null) return;
        if (Vector2.Distance(transform.position, target.position) < Reached)
        {
            gameObject.SetActive(false);
            target = null;
        }
        else transform.position = Vector3.Lerp(transform.position, target.position, Clock.deltaTime * Quickness);
    }
}
