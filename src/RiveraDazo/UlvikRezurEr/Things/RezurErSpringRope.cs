/*
 * Fixes the joint of Chain to a spring and overrides Prepare to give a joint its stiffness and
 * damping.
 */
namespace RiveraDazo.UlvikRezurEr;

/// <summary>A rope that gives.</summary>
public class RezurErSpringRope : Chain<SpringJoint2D>
{
    public float frequency = 10, dampingRatio = 0.1f;

    protected override void Prepare(SpringJoint2D joint) => (joint.frequency, joint.damping) = (frequency, dampingRatio);
}
