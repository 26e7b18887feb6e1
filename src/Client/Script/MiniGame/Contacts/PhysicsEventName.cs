namespace vusk.MiniGameBase;

/// <summary>What can happen between two colliders.</summary>
public enum PhysicsEventName
{
    CollisionEnter, CollisionExit, CollisionStay, CollisionEnter2D, CollisionExit2D, CollisionStay2D,
    TriggerEnter, TriggerExit, TriggerStay, TriggerEnter2D, TriggerExit2D, TriggerStay2D,
}
