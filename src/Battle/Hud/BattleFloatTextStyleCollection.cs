namespace Ostrel.Battle;

/// <summary>The styles of floating texts by name. Of two with one name the last one counts.</summary>
[ScriptSlots]
public class BattleFloatTextStyleCollection : DataAsset
{
    public List<BattleFloatTextStyle> styles = new();
    [NotStored] public Dictionary<string, BattleFloatTextStyle> stylesmap;

    public override void OnEnable()
    {
        stylesmap = new();
        foreach (BattleFloatTextStyle style in styles)
            if (style != null) stylesmap[style.styleName ?? ""] = style;
    }

    public BattleFloatTextStyle GetStyleByName(string name)
    {
        if (stylesmap.TryGetValue(name, out BattleFloatTextStyle found)) return found;
        Log.Error("Battle Float Text can not find style:" + name);
        return null;
    }
}
