/// <summary>The top level of a parsed HTML text.</summary>
[ScriptSlots]
public class HtmlBody : HtmlItem
{
    public List<HtmlItem> content = new();
}
