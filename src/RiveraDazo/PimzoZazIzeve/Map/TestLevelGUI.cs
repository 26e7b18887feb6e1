namespace ZAZIzeves.MapScripts;

/// <summary>What a tester does to one level.</summary>
public class TestLevelGUI : Component
{
    public int number = 1;

    public void GoToLevel() => LevelsMap.Instance.GoToLevel(number);

    /// <param name="stars">1 to 3.</param>
    public void CompleteLevel(int stars) => LevelsMap.Instance.CompleteLevel(number, stars);
}
