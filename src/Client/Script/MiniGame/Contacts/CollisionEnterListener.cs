/*
 * Forwards the start of a 3D collision to the callbacks in PhysicsListener.
 */
namespace vusk.MiniGameBase;

public class CollisionEnterListener : PhysicsListener<CollisionEnterListener, Collision>
{
    public override void OnCollisionEnter(Collision collision) => Tell(collision);
}
