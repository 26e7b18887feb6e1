namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Behaviour;

/// <summary>Lets all active bodies below it fall, or hang in the air untouched.</summary>
public class PhysicController : Component
{
    public void EnablePhysics() => Switch(true);
    public void DisablePhysics() => Switch(false);

    void Switch(bool on)
    {
        foreach (Body body in GetComponentsInChildren<Body>()) body.useGravity = on;
        foreach (MeshCollider collider in GetComponentsInChildren<MeshCollider>()) collider.enabled = on;
    }
}
