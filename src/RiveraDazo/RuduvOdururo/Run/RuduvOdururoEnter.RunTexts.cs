/*
 * Holds texts for the run's screens; {0} takes the level or, in headText, the rate.
 */
namespace RuduvOdururoEnter;

public partial class RuduvOdururoEnter
{
    public string hostageText = "人质死亡";
    public string passedText = "<color=#ffffff><size=40>第{0}关\n已完成</size></color>", failedText = "<color=#F3AE59><size=40>第{0}关\n失败</size></color>", headText = "爆头率：{0}%";
    public string freeText = "免费", poorText = "钻石不足";
}
