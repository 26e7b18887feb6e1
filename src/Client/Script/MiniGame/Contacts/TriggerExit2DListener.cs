/*
 * Forwards the exit of a 2D collider to the callbacks in PhysicsListener.
 */
namespace vusk.MiniGameBase;

public class TriggerExit2DListener : PhysicsListener<TriggerExit2DListener, Collider2D>
{
    public override void OnTriggerExit2D(Collider2D other) => Tell(other);
}
