/*
 * Relays the engine's updates to UpdateAction, which MonoMgr fills; Start hands the object to
 * Persist.
 */
namespace vuskVuduzUzizo.SampleFrame02.Scripts.Base.Manager.Manager;

public class MonoController : Component
{
    public Action UpdateAction;

    public override void Start()
    {
        Persist(gameObject);
        gameObject.layer = LayerMask.NameToLayer("L12");
    }

    public override void Update() => UpdateAction?.Invoke();
}
