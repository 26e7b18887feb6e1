/*
 * Forwards a 3D collider that stays inside to the callbacks in PhysicsListener.
 */
namespace vusk.MiniGameBase;

public class TriggerStayListener : PhysicsListener<TriggerStayListener, Collider>
{
    public override void OnTriggerStay(Collider other) => Tell(other);
}
