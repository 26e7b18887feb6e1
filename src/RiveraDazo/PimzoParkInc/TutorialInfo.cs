namespace PimzoParkInc;

/// <summary>The first moves of a level, shown one by one.</summary>
[Serializable]
public class TutorialInfo
{
    public Level level;
    public List<TutorialStep> steps = new();
}
