namespace RiveraDazo.DadUderu.Script;

/// <summary>Passes on to a script function what comes into the object's trigger.</summary>
public class LuaPhysicsContainer : ZiraRudUdoduv.Script.LuaPhysicsContainer
{
    /// <summary>The container of an object, which gets one if it has none.</summary>
    public static new LuaPhysicsContainer AddOrGetPhysicsContainer(GameObject go) =>
        go.TryGetComponent(out LuaPhysicsContainer found) ? found : go.AddComponent<LuaPhysicsContainer>();
}
