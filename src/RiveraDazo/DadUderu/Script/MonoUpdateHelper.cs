namespace RiveraDazo.DadUderu.Script;

/// <summary>Calls a script function each frame.</summary>
public class MonoUpdateHelper : ZiraRudUdoduv.Script.MonoUpdateHelper
{
    /// <summary>The helper of an object, which gets one if it has none.</summary>
    public static new MonoUpdateHelper AddOrGetHelper(GameObject go) =>
        go.TryGetComponent(out MonoUpdateHelper found) ? found : go.AddComponent<MonoUpdateHelper>();
}
