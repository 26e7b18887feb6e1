/// <summary>A piece of a parsed HTML text.</summary>
[ScriptSlots]
public class HtmlItem
{
    public virtual bool is_tag() => false;
    public virtual bool is_content() => false;
    public virtual bool is_symbol() => false;
}
