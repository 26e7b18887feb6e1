using RiveraDazo.Kits;
using TinyStaticData;
using vusk;

namespace CrazyEraser;

/// <summary>Riddles whose answer lies under what the player rubs away.</summary>
public class CrazyEraserEnter : GameEntry<CrazyEraserEnter>, IFTinyNet
{
    /// <summary>Of the game's sounds.</summary>
    public static float bgmVolume = 1;

    /// <summary>Of the game's table: the riddle of level 1 is the next one. Levels without a text there have the one below.</summary>
    const int Riddles = 31220000;

    public static string[] levelTipStr =
    [
        "这个男士要出去约会，但胡子太长了，帮帮他吧！", "这个女士要出去约会，但腿毛太长了，帮帮她吧!", "召唤神灯中的精灵。",
        "快救救这位女士！", "好像有什么不对劲的地方？", "这个海龟怎么在天上？快让它下来！",
        "寻找毛驴。", "有什么不对劲的地方？", "让他变得更强壮！",
        "帮助这些小鱼吧！", "火箭快没燃料了，快让它降落吧！", "快让熊变暖和起来吧！",
        "谁是真正的巫师？", "快叫这个男孩起床。", "2在哪里？",
        "你知道小偷藏到哪了吗？", "让飞机降落。", "让手表运转起来。",
        "这里没有不开心的猫。", "好像有什么不对？", "如何奖励这个运动员？",
        "这个人滑雪不需要哪样东西？", "赢下这局跳棋。", "让老奶奶通过马路。",
        "让算式正确。", "击败特工!", "这个女士好想晒太阳，可是被挡住了。",
        "光盘行动", "救救小男孩！", "让他精神起来。",
        "节目效果。", "给手机充电。", "熄灭火焰。",
        "原来是假象。", "解决这个等式。", "找到宝藏。",
        "擦掉不同项。", "打败吸血鬼。", "做菜。",
        "如何才能获得一只钢笔呢？", "让天平平衡", "小猫够不到玩具,帮它取下来",
        "擦去2根的火柴，让画面只呈现四个正方形。", "找到钱藏在哪里？", "打扫干净桌面",
        "做一个蛋糕。", "帮帮这只兔子", "3镖11分",
    ];

    internal static string Riddle(int level)
    {
        string text = TinyLang.Get(Riddles + level);
        return text != "" ? text : level >= 1 && level <= levelTipStr.Length ? levelTipStr[level - 1] : "";
    }

    UITip checkReset;

    public GameDataCrazyEraser originData;

    // Each level is a template of its own; a missing one is a level that does not exist.
    protected override string template => "riveradazo/crazyeraser/prefab/levelenter_" + levelId + ".prefab";

    public override void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        Log.Info("CrazyEraser open");
        base.Open(levelId, loader, messager);
    }

    protected override void Begin()
    {
        Log.Info("CrazyEraser loader end");
        LoadTexts("crazyeraser");
        state = GAME_STATE.PLAYING;
        Persist(gameObj);
    }

    protected override void Missing() => RefuseLevel();

    public void setCheck(UITip tip) => checkReset = tip;

    public override void Reset()
    {
        if (checkReset == null || !checkReset.canRest) return;
        base.Reset();
        checkReset.canRest = false;
    }

    // Kept: the end of a won level reports through this call, and the state stays as it is.
    public override void Pause()
    {
        GAME_STATE before = state;
        End(true);
        // The client may have closed the game in answer.
        if (state == GAME_STATE.FINISH) state = before;
    }

    protected override object[] Result(bool won) => won ? [true, 100] : [false, 51];

    public override void Suspend()
    {
        base.Suspend();
        TellSuspended(true, 51);
    }

    public void Success() => End(true);
}
