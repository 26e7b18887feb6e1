/*
 * Forwards the exit of a 3D collider to the callbacks in PhysicsListener.
 */
namespace vusk.MiniGameBase;

public class TriggerExitListener : PhysicsListener<TriggerExitListener, Collider>
{
    public override void OnTriggerExit(Collider other) => Tell(other);
}
