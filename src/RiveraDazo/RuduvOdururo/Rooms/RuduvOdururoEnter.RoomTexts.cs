namespace RuduvOdururoEnter;

// Texts of the wheel.
public partial class RuduvOdururoEnter
{
    /// <summary>{0}: spins that count, or the rank of a gun.</summary>
    public string spinsText = "{0}/20次", gunRankText = "{0}级枪";

    /// <summary>What has been won.</summary>
    public string wheelDiamondsText = "恭喜获得{0}钻石", wheelCoinsText = "恭喜获得{0}金币", wheelGunText = "恭喜获得一把{0}级枪支", wheelIncomeText = "恭喜获得1小时金币收益";
    public string spinText = "转动";
}
