/// <summary>Keeps the engine from ending lines at blanks, so that every line is full.</summary>
[ScriptSlots]
public class EnglishWrapText : Component
{
    const char NoBreakBlank = '\u00a0';

    /// <summary>Shows a text. (The name is fixed: scripts call it.)</summary>
    public void SetWarpText(string text) => GetComponent<Label>().text = text.Replace(' ', NoBreakBlank);
}
