/*
 * Forwards the start of a 2D collision to the callbacks in PhysicsListener.
 */
namespace vusk.MiniGameBase;

public class CollisionEnter2DListener : PhysicsListener<CollisionEnter2DListener, Collision2D>
{
    public override void OnCollisionEnter2D(Collision2D collision) => Tell(collision);
}
