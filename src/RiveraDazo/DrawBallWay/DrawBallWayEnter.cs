using System;
using vusk;

namespace DrawBallWay;

/// <summary>A ball rolls to the right, and the player draws the road under it.</summary>
public class DrawBallWayEnter : Singleton<DrawBallWayEnter>, IFGame
{
    const string Template = "riveradazo/drawballway/prefab/levelcomponents/lv1.prefab";

    public Action<string, object[]> messager;
    public Action<string, Action<EngineObject>> loader;
    GameObject gameObj;
    GAME_STATE state;

    public void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        this.messager = messager;
        state = GAME_STATE.LOADING;
        LevelEnter.LevelID = levelId;
        this.loader = loader;
        loader(Template, Loaded);
    }

    void Loaded(EngineObject template)
    {
        if (gameObj != null) DestroyNow(gameObj);
        if (template == null)
        {
            Log.Error(Template + " is missing");
            return;
        }
        if (LevelEnter.LevelID < 1)
        {
            Log.Error("There is no level " + LevelEnter.LevelID);
            Fail();
            return;
        }
        gameObj = Copy((GameObject)template);
        state = GAME_STATE.PLAYING;
    }

    public GAME_STATE State() => state;

    public void Reset()
    {
        Log.Info("Reset");
        state = GAME_STATE.PLAYING;
        if (LevelEnter.Instance != null) LevelEnter.Instance.Refresh();
    }

    public void Pause()
    {
        Log.Info("Pause");
        state = GAME_STATE.PAUSE;
    }

    public void Resume()
    {
        Log.Info("Resume");
        state = GAME_STATE.PLAYING;
    }

    public void Suspend()
    {
        Log.Info("Suspend");
        state = GAME_STATE.SUSPEND;
    }

    public void Fail()
    {
        Log.Info("Fail");
        state = GAME_STATE.FINISH;
        messager("Finish", [false, 51]);
    }

    public void Success()
    {
        Log.Info("Success");
        state = GAME_STATE.FINISH;
        messager("Finish", [true, 51]);
    }

    public void Close()
    {
        if (gameObj != null) DestroyNow(gameObj);
        gameObj = null;
        Log.Info("Close");
        state = GAME_STATE.NONE;
        messager("Close", null);
    }
}
