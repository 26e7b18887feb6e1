namespace RunAndShootEnter;

[Serializable]
public class PlayerModeInfo : IRow<PlayerModeInfo>
{
    public int index;
    public SkinBaseItem.GetSkinType getSkinType = SkinBaseItem.GetSkinType.GoldBuy;

    /// <summary>In <see cref="PlayerModeListConfig"/>.</summary>
    public string modeName = "";
    public string desc = "";

    /// <summary>For those of a boss: the level that must be won, and the videos that must be seen.</summary>
    public int passLevel, pay;

    public int key => index;

    public static PlayerModeInfo Parse(List<string> cells) => new()
    {
        index = int.Parse(cells[0]), getSkinType = (SkinBaseItem.GetSkinType)int.Parse(cells[1]), modeName = cells[2], desc = cells[3], passLevel = int.Parse(cells[4]), pay = int.Parse(cells[5]),
    };
}
