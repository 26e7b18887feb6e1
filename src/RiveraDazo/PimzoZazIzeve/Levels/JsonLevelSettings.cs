namespace ZAZIzeves.Scripts.LevelHandle;

/// <summary>The numbers of a level as balancing tools write them.</summary>
[Serializable]
public class JsonLevelSettings
{
    public string level = "", colors = "", moves = "";

    public TSVParseObject JsonLevelSettingsToInt() => new() { level = int.Parse(level), colors = int.Parse(colors), moves = int.Parse(moves) };
}
