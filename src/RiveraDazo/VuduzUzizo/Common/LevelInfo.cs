namespace vuskVuduzUzizo.Scripts.Common;

/// <summary>A level as the list has it, in one language.</summary>
public class LevelInfo(int index, string tag, string hint, string title, string endEffect)
{
    /// <summary>The number of its template.</summary>
    public int Index = index;

    /// <summary>What is said when it is solved.</summary>
    public string TAG = tag;
    public Color TAGColor = new Color32(15, 62, 94, 255);
    public string Hint = hint;
    public Color HintColor = new Color32(50, 50, 50, 255);
    public string Title = title;
    public Color TitleColor = index == 61 ? Color.white : new Color32(50, 50, 50, 255);
    public string EndEffect = endEffect;
    public HintType hintType;
}
