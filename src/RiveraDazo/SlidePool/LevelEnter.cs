namespace SlidePoolEnter;

/// <summary>The sign with the level's number.</summary>
public class LevelEnter : Component
{
    public ScrollRectItem itemList;

    /// <param name="levelId">From 1.</param>
    /// <param name="buttons">Commands for a panel that this game does not show.</param>
    public void Init(int levelId, Dictionary<string, Action> buttons) => ((Label)itemList.Get("levelName")).text = SlidePoolEnter.Instance.levelWord + " " + levelId;
}
