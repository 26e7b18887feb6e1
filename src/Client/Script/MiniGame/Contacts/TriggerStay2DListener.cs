/*
 * Forwards a 2D collider that stays inside to the callbacks in PhysicsListener.
 */
namespace vusk.MiniGameBase;

public class TriggerStay2DListener : PhysicsListener<TriggerStay2DListener, Collider2D>
{
    public override void OnTriggerStay2D(Collider2D other) => Tell(other);
}
