namespace RunAndShootEnter;

[Serializable]
public class GunInfo : IRow<GunInfo>
{
    public int index;
    public GunGradeType gradeType = GunGradeType.White;

    /// <summary>Also its page in the shop.</summary>
    public SkinBaseItem.GetSkinType getSkinType = SkinBaseItem.GetSkinType.GoldBuy;

    /// <summary>As the shop shows it.</summary>
    public int shootSpeed;
    public HurtClass hurt = new(0, 0);

    /// <summary>The gun's price, that of its first improvement, and how many times as much each next one costs.</summary>
    public int pay, levelUpPay;
    public float levelUpPercent = 1;

    /// <summary>Can be bought once this level is won.</summary>
    public int passLevel;

    /// <summary>In <see cref="GunListConfig"/>; the first also in <see cref="GunIconListConfig"/>.</summary>
    public string gunName = "", bulletName = "", hitEffectName = "", dieEffectName = "";
    public string desc = "";

    /// <summary>Seconds between two shots.</summary>
    public float instanceShoot = 0.3f;

    public int key => index;

    public static GunInfo Parse(List<string> cells)
    {
        List<int> hurt = Common.ParseCommaString(cells[4]);
        return new()
        {
            index = int.Parse(cells[0]), gradeType = (GunGradeType)int.Parse(cells[1]), getSkinType = (SkinBaseItem.GetSkinType)int.Parse(cells[2]), shootSpeed = int.Parse(cells[3]),
            hurt = new(hurt[0], hurt[1]), pay = int.Parse(cells[5]), levelUpPay = int.Parse(cells[6]), levelUpPercent = float.Parse(cells[7]), passLevel = int.Parse(cells[8]),
            gunName = cells[9], bulletName = cells[10], hitEffectName = cells[11], dieEffectName = cells[12], desc = cells[13], instanceShoot = float.Parse(cells[14]),
        };
    }
}
