using System;
using System.Collections.Generic;
using vusk;

namespace BasketBallMachine;

/// <summary>Balls are flicked into a hoop until the target is reached or the time is up.</summary>
public class BasketBallMachine : Singleton<BasketBallMachine>, IFGame, IFTinyNet
{
    const string Template = "riveradazo/basketballmachine/prefab/levelcomponents/gameroot.prefab";

    /// <summary>Of every sound of the game.</summary>
    public static float bgmVolume = 1;

    Action<string, object[]> messager;
    Action<string, Action<EngineObject>> loader;
    int levelId;
    GameObject gameObj;
    GAME_STATE state;
    Action<string, string, Action<string>> NetSetter;
    Action<string, Action<string>> NetGetter;

    /// <summary>The key of what the game could store.</summary>
    public string gameType = "25";
    public GameDataDemo originData;

    static int ballLayer => LayerMask.NameToLayer("L12");

    public void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        (this.levelId, this.loader, this.messager) = (levelId, loader, messager);
        state = GAME_STATE.LOADING;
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
        gameObj = Copy((GameObject)template);
        if (!LevelController.Instance.Has(levelId))
        {
            Log.Error("There is no level " + levelId);
            Fail();
            return;
        }
        gameObj.GetComponent<LevelEnter>().Init(levelId, new Dictionary<string, Action>
        {
            ["Open"] = () => Open(levelId, loader, messager), ["State"] = () => Log.Info(state), ["Reset"] = Reset, ["Pause"] = Pause,
            ["Fail"] = Fail, ["Success"] = Success, ["Suspend"] = Suspend, ["Close"] = Close,
        });
        LevelController.Instance.InstantiateTargetLevel(levelId);
        state = GAME_STATE.PLAYING;
        Persist(gameObj);
    }

    public GAME_STATE State() => state;

    public void Reset()
    {
        Open(levelId, loader, messager);
        Log.Info("Reset");
        state = GAME_STATE.PLAYING;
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

    public void Fail() => Finish(false);
    public void Success() => Finish(true);

    void Finish(bool won)
    {
        if (state == GAME_STATE.FINISH) return;
        Log.Info(won ? "Success" : "Fail");
        state = GAME_STATE.FINISH;
        messager("Finish", [won, 51]);
    }

    public void Close()
    {
        Physics.SetLayersTouch(ballLayer, ballLayer, true);
        if (gameObj != null) DestroyNow(gameObj);
        Log.Info("Close");
        state = GAME_STATE.NONE;
        messager("Close", null);
    }

    public void SetupNetAPI(Action<string, string, Action<string>> setter, Action<string, Action<string>> getter) => (NetSetter, NetGetter) = (setter, getter);
}
