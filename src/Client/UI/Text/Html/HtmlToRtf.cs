/// <summary>
/// Turns texts in a small part of HTML into the marks of the engine's labels. What it does not know is left out and told on
/// standard output.
/// </summary>
[ScriptSlots]
public partial class HtmlToRtf
{
    static HtmlToRtf _Instance;

    public static HtmlToRtf Instance => _Instance ??= new HtmlToRtf();

    /// <returns>An empty text when the source cannot be read.</returns>
    public string to_richtext(string html) => parse(html) is { } body ? content_to_rt(body.content) : "";

    public string to_richtext(HtmlItem item)
    {
        switch (item)
        {
            case HtmlTag tag: return tag_to_richtext(tag);
            case HtmlContent text: return text.content;
            case HtmlSymbol symbol: return symbol_to_string(symbol.symbol);
        }
        Tell("Invalid html style.");
        return "";
    }

    public string content_to_rt(List<HtmlItem> items) => items is null ? "" : string.Concat(items.Select(i => to_richtext(i)));

    public string tag_to_richtext(HtmlTag tag)
    {
        switch (tag.ident)
        {
            case "font": return rt_font(tag) + content_to_rt(tag.content) + rt_font_close(tag);
            case "span": return rt_span(tag) + content_to_rt(tag.content) + rt_span_close(tag);
            case "p": return (checkHaveContent(tag, true) ? "\n" : "") + content_to_rt(tag.content);
            case "b" or "strong": return "<b>" + content_to_rt(tag.content) + "</b>";
            case "i" or "em": return "<i>" + content_to_rt(tag.content) + "</i>";
            case "br": return "\n";
            case "del": return "";
        }
        Tell("Invalid html tag : " + tag.ident);
        return "";
    }

    public string symbol_to_string(string symbol)
    {
        switch (symbol)
        {
            case "amp": return "&";
            case "lt": return "<";
            case "gt": return ">";
            case "quot": return "\"";
            case "nbsp" or "ensp" or "emsp": return " ";
        }
        Tell("invalid symbol :" + symbol);
        return "";
    }

    /// <summary>Whether a text stands in the element, before its first paragraph.</summary>
    /// <param name="deep">Look into the elements inside, too.</param>
    public bool checkHaveContent(HtmlItem item, bool deep) => Has(item, deep, IsText);

    public bool checkHaveTag(HtmlItem item, string ident, bool deep) => Has(item, deep, i => i is HtmlTag tag && tag.ident == ident);

    public bool checkHaveContentAndTag(HtmlItem item, string ident, bool deep) =>
        Has(item, deep, i => IsText(i) || (i is HtmlTag tag && tag.ident == ident));

    static bool IsText(HtmlItem item) => item.is_content() || item.is_symbol();

    static bool Has(HtmlItem item, bool deep, Predicate<HtmlItem> wanted)
    {
        foreach (HtmlItem child in (item as HtmlTag)?.content ?? [])
        {
            if (wanted(child)) return true;
            if (child is HtmlTag { ident: "p" }) return false;
            if (deep && Has(child, true, wanted)) return true;
        }
        return false;
    }

    static void Tell(string line) => Console.WriteLine(line);
}
