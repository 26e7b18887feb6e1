/*
 * Holds its object at a fixed offset from a target, with a fixed rotation, once setTarget has
 * started it.
 */
namespace SlidePoolEnter;

/// <summary>Stays above somebody who tumbles, and upright.</summary>
public class FollowNode : Component
{
    [NotStored] public Transform targetNode;
    [NotStored] public bool isBegin;
    [NotStored] public Vector3 offset;
    [NotStored] public Rotation rotation;

    public void setTarget(bool isbegin, Transform target, Vector3 offset, Rotation rotation)
    {
        // Once begun, a later call with false changes the target but does not stop the following.
        isBegin |= isbegin;
        (targetNode, this.offset, this.rotation) = (target, offset, rotation);
    }

    public override void Update()
    {
        if (isBegin) transform.SetPose(targetNode.position + offset, rotation);
    }
}
