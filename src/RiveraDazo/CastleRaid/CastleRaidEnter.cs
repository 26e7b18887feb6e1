/*
 * Takes one level from opening to teardown. Open sets the physics and passes the level to the base
 * class; Begin then ties the level's DrawThenArmyMain to the result and to the tips panel, which
 * arrives through a callback. OnFinish counts the beaten foes before it ends the game either way,
 * and Close unhooks the tips, destroys the level and changes the physics again.
 */
using RiveraDazo.Kits;
using vusk;

namespace CastleRaid;

/// <summary>Digging army: the player digs channels into a field of grass, and soldiers stream through them to the foe's castle.</summary>
public class CastleRaidEnter : GameEntry<CastleRaidEnter>
{
    const string Tips = "riveradazo/castleraid/prefab/minigameuisystem.prefab";

    /// <summary>A level counts in pixels, and the solver in metres.</summary>
    const float PixelSize = 0.01f;

    GameObject tipsobj;

    protected override string template => $"riveradazo/castleraid/prefab/drawthenarmy/pass/hcjt_{levelId}.prefab";
    protected override object[] Result(bool won) => [won, won, 0];

    public override void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        Physics2D.worldScale = PixelSize;
        // What is free rises.
        SetPhysics(new Vector2(0, 8), 0.001f, 10);
        base.Open(levelId, loader, messager);
    }

    static void SetPhysics(Vector2 gravity, float bounceThreshold, float greatestTravel) =>
        (Physics2D.gravity, Physics2D.bounceThreshold, Physics2D.greatestTravel) = (gravity, bounceThreshold, greatestTravel);

    protected override void Missing() => RefuseLevel();

    protected override void Begin()
    {
        DrawThenArmyMain main = DrawThenArmyMain.instance;
        main.SetResultCallback(OnFinish);
        state = GAME_STATE.PLAYING;
        loader(Tips, asset =>
        {
            // Without the panel no handler is registered, so dispatching either tips event does
            // nothing and the level plays on.
            if (asset == null) return;
            tipsobj = Copy((GameObject)asset, main.transform);
            tipsobj.SetActive(false);
            main.RegisterCallBack(EventName.tipsclose, () => tipsobj.SetActive(false));
            main.RegisterCallBack(EventName.tipsopen, () => tipsobj.SetActive(true));
        });
    }

    public void OnFinish(bool isWin)
    {
        // With 10 foes and 3 left this gives 7 of 10; it is set first because Finish and Lose are
        // not handed the numbers.
        GrassGameController controller = DrawThenArmyMain.instance.gameController;
        (reached, goal) = (controller.foes - controller.foesLeft, controller.foes);
        if (isWin) Finish();
        else Lose();
    }

    public void Finish()
    {
        if (state == GAME_STATE.FINISH) return;
        Log.Info("Finish");
        End(true);
    }

    public override void Close()
    {
        if (state == GAME_STATE.NONE) return;
        if (DrawThenArmyMain.instance != null)
        {
            // Both events stay in the main's table with a null action, so a late Dispatch cannot
            // reach for the destroyed panel.
            DrawThenArmyMain.instance.UnRegisterCallBack(EventName.tipsclose);
            DrawThenArmyMain.instance.UnRegisterCallBack(EventName.tipsopen);
        }
        ClearData();
        // The grass hands its tufts back when it ends, and the pool must end after that.
        if (gameObj != null) DestroyNow(gameObj);
        GrassObjectPool.End();
        // These settings are global, so the upward pull of 8 would otherwise outlast the level.
        SetPhysics(new Vector2(0, -9.85f), 1, 100);
        base.Close();
    }

    public void ClearData()
    {
        loader = null;
        Bundles.FreeUnused();
    }
}
