namespace vusk.MiniGameBase;

/// <summary>Notes which text a label is meant to show.</summary>
public class LangToText : Component
{
    public int ID;
    public Label s_text;
}
