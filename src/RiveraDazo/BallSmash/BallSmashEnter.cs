using RiveraDazo.Kits;
using vusk;

namespace BallSmash;

/// <summary>Hold, and the ball breaks down through a turning tower; let go above a wall.</summary>
public class BallSmashEnter : GameEntry<BallSmashEnter>, IFTinyNet
{
    public static float bgmVolumn;
    public static string LevelTitle = "Level", StartTip = "向下滑动即可跳跃";

    /// <summary>What the level may ask for, by name.</summary>
    public Dictionary<string, Action> btnLables = new();

    public GameDataDemo originData = new();

    protected override string template => "riveradazo/ballsmash/prefab/levelcomponents/games.prefab";

    protected override void Begin()
    {
        gameObj.transform.localPosition = Vector3.zero;
        loader("riveradazo/ballsmash/tablecsv/level" + levelId + ".csv", Build);
    }

    void Build(EngineObject level)
    {
        if (level == null)
        {
            RefuseLevel();
            return;
        }
        btnLables = Commands();
        btnLables["Finish"] = Finish;
        LoadTexts("ballsmash");
        gameObj.GetComponent<BallSmashLevelEnter>().Init(levelId, btnLables, level);
        state = GAME_STATE.PLAYING;
        Persist(gameObj);
    }

    public void Finish() => End(true);
}
