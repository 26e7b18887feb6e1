namespace RiveraDazo.lib_Fendral;

/// <summary>A value as text.</summary>
[Serializable]
public class SerializedValue
{
    public string key = "", jsonStr = "";
}
