/// <summary>An element, or an end tag that closed nothing.</summary>
[ScriptSlots]
public class HtmlTag : HtmlItem
{
    public string ident;

    /// <summary>In the order written; null without any.</summary>
    public Dictionary<string, string> attributes;

    /// <summary>Null without any.</summary>
    public List<HtmlItem> content;

    /// <summary>An end tag, or one that ends itself.</summary>
    public bool closed;

    public override bool is_tag() => true;
}
