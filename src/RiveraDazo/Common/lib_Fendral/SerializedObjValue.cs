namespace RiveraDazo.lib_Fendral;

/// <summary>An object of the engine.</summary>
[Serializable]
public class SerializedObjValue
{
    public string key = "";
    public EngineObject value;
}
