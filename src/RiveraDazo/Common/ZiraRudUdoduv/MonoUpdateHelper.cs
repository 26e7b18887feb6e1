namespace RiveraDazo.ZiraRudUdoduv.Script;

/// <summary>Calls a script function each frame.</summary>
public class MonoUpdateHelper : Component
{
    Action<MonoUpdateHelper> luaUpdate;

    /// <summary>The helper of an object, which gets one if it has none.</summary>
    public static MonoUpdateHelper AddOrGetHelper(GameObject go) =>
        go.TryGetComponent(out MonoUpdateHelper found) ? found : go.AddComponent<MonoUpdateHelper>();

    public void SetLuaUpdate(Action<MonoUpdateHelper> fn) => luaUpdate = fn;
    public override void Update() => luaUpdate?.Invoke(this);
}
