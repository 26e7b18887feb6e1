namespace ZAZIzeves.MapScripts;

/// <summary>A tester's panel beside the map: a button for each thing that the map can do.</summary>
public class ApiTest : Component
{
    public TestLevelGUI level;
    public DemoButton buttonPrefab;

    public override void Start()
    {
        Add("Go to level", level.GoToLevel);
        Add("Complete level", () => level.CompleteLevel(1));
        Add("Complete with 1 star", () => level.CompleteLevel(1));
        Add("Complete with 2 stars", () => level.CompleteLevel(2));
        Add("Complete with 3 stars", () => level.CompleteLevel(3));
        Add("Clear all progress", LevelsMap.Instance.ClearAllProgress);
    }

    void Add(string text, Action pressed) => Copy(buttonPrefab, transform).Set(text, pressed);
}
