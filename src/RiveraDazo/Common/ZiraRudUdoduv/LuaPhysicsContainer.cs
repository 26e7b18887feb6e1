using vusk.MiniGameBase;

namespace RiveraDazo.ZiraRudUdoduv.Script;

/// <summary>Passes contacts on to script functions too.</summary>
public class LuaPhysicsContainer : LuaContainer
{
    Action<Collider> luaTriggerEnter;
    Action<Collision> luaCollisionEnter;

    /// <summary>The container of an object, which gets one if it has none.</summary>
    public static LuaPhysicsContainer AddOrGetPhysicsContainer(GameObject go) =>
        go.TryGetComponent(out LuaPhysicsContainer found) ? found : go.AddComponent<LuaPhysicsContainer>();

    public void SetLuaTriggerEnter(Action<Collider> fn) => luaTriggerEnter = fn;
    public void SetCollisionEnter(Action<Collision> fn) => luaCollisionEnter = fn;

    public override void OnTriggerEnter(Collider other) => luaTriggerEnter?.Invoke(other);
    public override void OnCollisionEnter(Collision collision) => luaCollisionEnter?.Invoke(collision);
}
