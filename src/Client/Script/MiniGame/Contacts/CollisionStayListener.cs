/*
 * Forwards a lasting 3D collision to the callbacks in PhysicsListener.
 */
namespace vusk.MiniGameBase;

public class CollisionStayListener : PhysicsListener<CollisionStayListener, Collision>
{
    public override void OnCollisionStay(Collision collision) => Tell(collision);
}
