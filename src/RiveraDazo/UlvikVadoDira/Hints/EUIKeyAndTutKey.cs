namespace RiveraDazo.UlvikVadoDira;

/// <summary>A step of a tutorial: which button, and the key of the text that goes with it.</summary>
[Serializable]
public struct EUIKeyAndTutKey
{
    public EUIKey key;
    public string tutKey;
}
