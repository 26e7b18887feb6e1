/*
 * Labels one entry of the level history: level 1 gets the lesson text, others their number.
 */
namespace RuduvOdururoEnter;

public class HistoryItem : Component
{
    public int index = 1;
    public Label lv;
    public string lvText = "";

    /// <param name="level">The first one teaches.</param>
    public void Info(int level)
    {
        index = level;
        lv.text = lvText = level == 1 ? RuduvOdururoEnter.Instance.lessonText : level.ToString();
    }
}
