/*
 * Forwards the entry of a 3D collider to the callbacks in PhysicsListener.
 */
namespace vusk.MiniGameBase;

public class TriggerEnterListener : PhysicsListener<TriggerEnterListener, Collider>
{
    public override void OnTriggerEnter(Collider other) => Tell(other);
}
