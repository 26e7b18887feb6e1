namespace BrickRunnerEnter;

/// <summary>How lines of a level are titled.</summary>
[Serializable]
public class LevelSetting
{
    public string Title = "";
    public Color TitleColor = Color.white;
}
