/*
 * Reports touches of things tagged CanBeGrabbed and, under axis control, holds on to one of them
 * by a joint. OnCollisionStay passes each touch to Grab, which makes the joint and sets hasJoint.
 * Update lets go once the axis is released or the joint is gone.
 */
namespace DrawPunchEnter;

/// <summary>A boxer's hand: it tells what it touches, and holds on to things where he is steered by axes.</summary>
public class HandContact : Component
{
    public APRController APR_Player;
    public bool Left;

    [NotStored] public bool hasJoint;
    [NotStored] public Action<Collision> ColliderStay;

    FixedJoint grip;

    bool reaches => Input.GetAxis(Left ? APR_Player.reachLeft : APR_Player.reachRight) != 0;

    public override void Update()
    {
        if (!APR_Player.useControls || !hasJoint) return;
        if (grip != null && reaches) return;
        // With a break force of 0 the joint gives way under the next load.
        if (grip != null) grip.breakForce = 0;
        hasJoint = false;
    }

    public override void OnCollisionStay(Collision collision)
    {
        if (collision.gameObject.tag == "CanBeGrabbed") ColliderStay?.Invoke(collision);
        Grab(collision);
    }

    public void Grab(Collision collision)
    {
        GameObject other = collision.gameObject;
        if (!APR_Player.useControls || other.tag != "CanBeGrabbed" || other.layer == Layers.Number(APR_Player.thisPlayerLayer)) return;
        // One thing at a time, and not with a fist that is drawn back.
        if (hasJoint || !reaches || (Left ? APR_Player.punchingLeft : APR_Player.punchingRight)) return;
        hasJoint = true;
        grip = gameObject.AddComponent<FixedJoint>();
        grip.connectedBody = collision.body;
    }
}
