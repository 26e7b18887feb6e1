namespace BrickRunnerEnter;

/// <summary>One text in its languages.</summary>
[Serializable]
public class KeyUnit
{
    public string Key = "";
    public List<ValueUnit> values = new();
}
