/*
 * Forwards the entry of a 2D collider to the callbacks in PhysicsListener.
 */
namespace vusk.MiniGameBase;

public class TriggerEnter2DListener : PhysicsListener<TriggerEnter2DListener, Collider2D>
{
    public override void OnTriggerEnter2D(Collider2D other) => Tell(other);
}
