namespace RuduvOdururoEnter;

// Texts of shops, and of dialogs about what one owns.
public partial class RuduvOdururoEnter
{
    /// <summary>The bars of a gun.</summary>
    public string gradeText = "等级", rangeText = "范围", shotsText = "连发";

    /// <summary>{0}: coins.</summary>
    public string incomeText = "{0}/每秒";
    public string noCoinsText = "金币不足", fullText = "枪库已满，请先合成或回收枪支";

    /// <summary>Over the two pages of guns.</summary>
    public string pistolText = "手枪", rifleText = "冲锋枪";
    public string lessonText = "教学", dayText = "第{0}天";
    public string earnText = "合成新枪可获得钻石", gotGunText = "获得新枪", gotSkinText = "获得新皮肤";
    public string buyCoinsText = "用钻石换金币", settingsText = "设置", musicText = "音乐", soundsText = "音效", shockText = "震动";
}
