/*
 * Holds a wall still as a kinematic body until a collision lets it fall sideways.
 */
namespace DrawBreak;

/// <summary>Stands until a cart hits it, then falls outward.</summary>
public class Wall : Component
{
    const float Push = 500;

    public bool isLeft;
    public Body rig { get; private set; }

    public override void Start()
    {
        rig = GetComponent<Body>();
        (rig.isKinematic, rig.useGravity, rig.mass) = (true, false, 10);
    }

    public override void OnCollisionEnter(Collision collision)
    {
        // Touching "tag1", which wheels take for ground, does not bring it down.
        if (collision.collider.tag == "tag1") return;
        (rig.isKinematic, rig.useGravity) = (false, true);
        // Must follow the switch above, as a kinematic body ignores forces.
        rig.AddForce(isLeft ? Vector3.left * Push : Vector3.right * Push);
    }
}
