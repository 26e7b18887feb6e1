namespace RuduvOdururoEnter;

// Texts of wheel, tasks, dice and rooms.
public partial class RuduvOdururoEnter
{
    /// <summary>{0}: spins that count, or the rank of a gun.</summary>
    public string spinsText = "{0}/20次", gunRankText = "{0}级枪";

    /// <summary>What has been won.</summary>
    public string wheelDiamondsText = "恭喜获得{0}钻石", wheelCoinsText = "恭喜获得{0}金币", wheelGunText = "恭喜获得一把{0}级枪支", wheelIncomeText = "恭喜获得1小时金币收益";
    public string spinText = "转动";
    public string tasksText = "每日任务";

    /// <summary>{0} of {1} laps around the dice board.</summary>
    public string lapsText = "{0}/{1}次";
    public string rollText = "掷骰子", autoText = "自动";
    public string noHammersText = "锤子不足", noKeysText = "钥匙不足";
}
