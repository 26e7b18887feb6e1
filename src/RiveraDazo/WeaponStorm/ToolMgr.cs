namespace WeaponStormEnter;

/// <summary>Colours are texts as the engine reads them, without alpha.</summary>
public partial class ToolMgr
{
    public override string ColorToHex(Color color) => base.ColorToHex(color)[..6];

    public override Color HexToColor(string hex)
    {
        if (!Color.TryParse(hex, out Color color)) Log.Error("Hex " + hex + " To Color Failed!");
        return color;
    }
}
