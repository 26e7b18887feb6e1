/// <summary>A run of text.</summary>
[ScriptSlots]
public class HtmlContent : HtmlItem
{
    public string content;

    public override bool is_content() => true;
}
