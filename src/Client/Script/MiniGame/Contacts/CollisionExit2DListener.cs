/*
 * Forwards the end of a 2D collision to the callbacks in PhysicsListener.
 */
namespace vusk.MiniGameBase;

public class CollisionExit2DListener : PhysicsListener<CollisionExit2DListener, Collision2D>
{
    public override void OnCollisionExit2D(Collision2D collision) => Tell(collision);
}
