namespace RuduvOdururoEnter;

// Texts of the home screen and of the dialogs about its board.
public partial class RuduvOdururoEnter
{
    public string roundText = "关卡{0}", powerText = "火力提升：+{0}%", coinText = "金币+{0}", diamondTipText = "恭喜获得20钻石";

    /// <summary>The tabs.</summary>
    public string skinsText = "皮肤", gunsText = "枪械", homeText = "基地", wheelText = "转盘", shopText = "商店";

    /// <summary>Headlines of dialogs, and the reward of beginners.</summary>
    public string rankText = "升级啦", placeText = "新枪位", awayText = "离线收益", speedText = "双倍速度一分钟";
}
