namespace ZAZIzeves.Scripts.GUI;

/// <summary>The windows with which a level begins.</summary>
[Serializable]
public class TutorialLevel
{
    public int level;
    public TutorialNums windows = new();
}
