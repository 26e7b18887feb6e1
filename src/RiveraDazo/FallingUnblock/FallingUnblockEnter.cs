using RiveraDazo.Kits;
using vusk;

namespace FallingUnblock;

/// <summary>Long cats on shelves: push one sideways so that it drops and fills a row. Each push lets new cats in from below.</summary>
public class FallingUnblockEnter : GameEntry<FallingUnblockEnter>, IFTinyNet
{
    /// <summary>Language of the word for the target. The client writes it, and the text below.</summary>
    public string langType;

    /// <summary>What a level is called, with {0} for its number.</summary>
    public string levelCaption = "关卡{0}";

    /// <summary>What a push brings, what a rainbow cat does, and what the dog is about to do. The client writes these too.</summary>
    public string pushNote = "每推一次，下面就会来新的猫！", rainbowNote = "彩虹猫会带走上下相邻的猫！", dogNote = "狗快被吵醒了，快腾出地方！";

    protected override string template => "riveradazo/fallingunblock/prefab/scene/map.prefab";

    string target => langType switch
    {
        "en" or "ind" => "Target",
        "th" => "เป้า",
        "es" => "Objetivo",
        "ko" => "목표",
        "fa" => "目標",
        "ja" => "ターゲット",
        "po" => "Alvo",
        "vi" => "Mục tiêu",
        _ => "目标",
    };

    protected override void Begin()
    {
        // Opened twice without an end: what the old board still had to start or to tell is not for the new one.
        Timer.CancelAllRegisteredTimersByKey(GameController.TimerKey);
        GameSetting.Instance.LevelIndex = levelId - 1;
        if (levelId < 1 || levelId > StaticPool.Get<LevelStatic>().Count)
        {
            DestroyNow(gameObj);
            RefuseLevel();
            return;
        }
        GameSetting.Instance.txtTitle.text = target;
        state = GAME_STATE.PLAYING;
    }

    protected override void Restart()
    {
        if (GameController.instance != null) GameController.instance.Reset();
        else base.Restart();
    }

    public void GameOver(bool win) => End(win);

    public override void Close()
    {
        bool isOpen = gameObj != null;
        base.Close();
        if (isOpen) Timer.Destory();
    }
}
