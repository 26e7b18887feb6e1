using System;
using vusk;

namespace CrazyEraser;

/// <summary>Riddles whose answer lies under what the player rubs away.</summary>
public class CrazyEraserEnter : Singleton<CrazyEraserEnter>, IFGame, IFTinyNet
{
    /// <summary>Of the game's sounds.</summary>
    public static float bgmVolume = 1;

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

    Action<string, object[]> messager;
    GameObject gameObj;
    GAME_STATE state;
    Action<string, string, Action<string>> NetSetter;
    Action<string, Action<string>> NetGetter;
    Action<string, Action<EngineObject>> loader;
    UITip checkReset;

    public int levelId = 1;
    public string gameType = "25";
    public GameDataCrazyEraser originData;

    public void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        Log.Info("CrazyEraser open");
        (this.levelId, this.loader, this.messager) = (levelId, loader, messager);
        state = GAME_STATE.LOADING;
        string path = "riveradazo/crazyeraser/prefab/levelenter_" + levelId + ".prefab";
        loader(path, template =>
        {
            if (template == null)
            {
                Log.Error(path + " is missing");
                Fail();
                return;
            }
            gameObj = Copy((GameObject)template);
            Log.Info("CrazyEraser loader end");
            state = GAME_STATE.PLAYING;
            Persist(gameObj);
        });
    }

    public GAME_STATE State() => state;
    public void setCheck(UITip tip) => checkReset = tip;

    public void Reset()
    {
        if (checkReset == null || !checkReset.canRest) return;
        Log.Info("Reset");
        if (gameObj != null) DestroyNow(gameObj);
        state = GAME_STATE.PLAYING;
        UITip before = checkReset;
        Open(levelId, loader, messager);
        before.canRest = false;
    }

    // Kept: the end of a won level reports through this call.
    public void Pause() => messager("Finish", [true, 100]);

    public void Resume()
    {
        Log.Info("Resume");
        state = GAME_STATE.PLAYING;
    }

    public void Fail()
    {
        Log.Info("Fail");
        state = GAME_STATE.FINISH;
        messager("Finish", [false, 51]);
    }

    public void Suspend()
    {
        Log.Info("Suspend");
        state = GAME_STATE.SUSPEND;
        messager("Finish", [true, 51]);
    }

    public void Success()
    {
        state = GAME_STATE.FINISH;
        messager("Finish", [true, 100]);
    }

    public void Close()
    {
        if (gameObj != null) DestroyNow(gameObj);
        Log.Info("Close");
        state = GAME_STATE.NONE;
        messager("Close", null);
    }

    public void SetupNetAPI(Action<string, string, Action<string>> setter, Action<string, Action<string>> getter) => (NetSetter, NetGetter) = (setter, getter);
}
