using RiveraDazo.Kits;
using vusk;

namespace PinBall;

/// <summary>Pinball duel: both sides fire volleys at a plate and push it to the other's goal line.</summary>
public class PinBallEnter : GameEntry<PinBallEnter>, IFTinyNet
{
    const string Elements = "riveradazo/pinball/prefab/elements/";

    /// <summary>Of the sounds of winning, losing and pushing.</summary>
    public static float effectVolume = 1;

    public int Level => levelId;
    public DateTime time;

    protected override string template => Elements + "game.prefab";

    public override void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        Surroundings.ambientKind = AmbientKind.Color;
        Surroundings.ambientLight = new Color(0.56f, 0.56f, 0.56f);
        Physics.SetLayersTouch(LayerDefine.LAYER_BALL, LayerDefine.LAYER_BALL, false);
        Physics.contactOffset = 0.001f;
        Quality.antiAliasing = 8;
        time = DateTime.Now;
        AskStorage();
        ResMgr.Instance.SetLoadFun(loader);
        loader(Elements + "self/ball.prefab", _ => { });
        loader(Elements + "rival/rivalball.prefab", _ => { });
        base.Open(levelId, loader, messager);
    }

    /// <summary>Nothing of what is stored is used yet, so a storage that fails keeps nobody from playing.</summary>
    void AskStorage()
    {
        try
        {
            NetGetter?.Invoke(gameType, _ => { });
        }
        catch (Exception error)
        {
            Log.Error("获取失败，msg=" + error);
        }
    }

    protected override void Begin() => GameManager.Instance.OnInit();
    public void AllResourceLoadComplete() => state = GAME_STATE.PLAYING;

    protected override void Restart() => GameManager.Instance.OnReset();

    public override void Pause()
    {
        if (state == GAME_STATE.FINISH) return;
        base.Pause();
        GameManager.Instance.OnPause();
    }

    public override void Resume()
    {
        if (state == GAME_STATE.FINISH) return;
        base.Resume();
        GameManager.Instance.OnResume();
    }

    public override void Fail()
    {
        if (state == GAME_STATE.FINISH) return;
        if (GameManager.Instance != null) GameManager.Instance.Fail(false);
        base.Fail();
    }

    public void Success()
    {
        if (state == GAME_STATE.FINISH) return;
        End(true);
        // The client may have closed the game in answer.
        if (GameManager.Instance != null) GameManager.Instance.Success(false);
    }
}
