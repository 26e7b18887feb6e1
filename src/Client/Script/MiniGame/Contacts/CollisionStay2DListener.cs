/*
 * Forwards a lasting 2D collision to the callbacks in PhysicsListener.
 */
namespace vusk.MiniGameBase;

public class CollisionStay2DListener : PhysicsListener<CollisionStay2DListener, Collision2D>
{
    public override void OnCollisionStay2D(Collision2D collision) => Tell(collision);
}
