/*
 * Forwards the end of a 3D collision to the callbacks in PhysicsListener.
 */
namespace vusk.MiniGameBase;

public class CollisionExitListener : PhysicsListener<CollisionExitListener, Collision>
{
    public override void OnCollisionExit(Collision collision) => Tell(collision);
}
