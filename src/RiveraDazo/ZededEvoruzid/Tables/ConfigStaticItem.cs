namespace ZizedOzoziru.QoppGame;

/// <summary>Row 1 holds the range from which a critical hit is drawn, in ten-thousandths.</summary>
[Serializable]
public class ConfigStaticItem : StaticItem
{
    public int param1;

    /// <summary>The upper end, a whole number.</summary>
    public string param2 = "";
    public string desc = "";
}
