using System;
using UI.SceneUIExtendMini;
using vusk;

namespace BrushStrokeEnter;

/// <summary>A sliding brush has to paint every cell of a board.</summary>
public class BrushStrokeEnter : Singleton<BrushStrokeEnter>, IFGame
{
    const string Template = "riveradazo/brushstroke/prefab/levelcomponents/minigame.prefab";

    Action<string, object[]> messager;
    GameObject gameObj;
    GAME_STATE state;
    SpriteAtlas atlas;
    LevelEnter levelEnter;
    SerializableSet configSet;
    int iCurLevelID;

    public void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        this.messager = messager;
        state = GAME_STATE.LOADING;
        iCurLevelID = levelId;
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
        levelEnter = gameObj.GetComponent<LevelEnter>();
        var items = gameObj.GetComponent<ScrollRectItem>();
        configSet = (SerializableSet)items.Get("SerializableSet");
        atlas = (SpriteAtlas)items.Get("BsAtlas");
        if (MapSheet.GetDictionary().Count == 0) Deserializer.Deserialize(configSet);
        if (!MapSheet.GetDictionary().ContainsKey((uint)iCurLevelID))
        {
            Log.Error("There is no level " + iCurLevelID);
            Fail();
            return;
        }
        Begin();
    }

    void Begin()
    {
        state = GAME_STATE.PLAYING;
        levelEnter.Init(iCurLevelID, null, MapSheet.Get((uint)iCurLevelID).Maps);
    }

    public GAME_STATE State() => state;

    public void Reset()
    {
        Log.Info("Reset");
        state = GAME_STATE.PLAYING;
        if (levelEnter != null && iCurLevelID != 0) Begin();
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

    public void Win()
    {
        Log.Info("Win");
        state = GAME_STATE.FINISH;
        messager("Finish", [true, 100]);
    }

    public void Close()
    {
        Log.Info("Close");
        state = GAME_STATE.NONE;
        atlas = null;
        if (gameObj != null) DestroyNow(gameObj);
        messager("Close", null);
    }

    public Sprite GetSprite(string name) => atlas == null ? null : atlas.GetSprite(name);
}
