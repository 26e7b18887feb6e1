/// <summary>A character by its name, such as "amp".</summary>
[ScriptSlots]
public class HtmlSymbol : HtmlItem
{
    public string symbol;

    public override bool is_symbol() => true;
}
