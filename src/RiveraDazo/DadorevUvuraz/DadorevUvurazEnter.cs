using vusk;

namespace DadorevUvurazEnter;

/// <summary>Bubble shooter: three alike pop, what hung on them falls, and the cubs come free.</summary>
public class DadorevUvurazEnter : Singleton<DadorevUvurazEnter>, IFGame
{
    const string Folder = "riveradazo/dadorevuvuraz/", Prefabs = Folder + "prefabs/";

    Action<string, object[]> messager;
    Action<string, Action<EngineObject>> _loader;
    int _levelId;
    GAME_STATE state;

    /// <summary>It has been opened and not closed since.</summary>
    bool isInFirstLoading;

    /// <summary>Until everything has come that all levels share, hardly any call counts.</summary>
    bool isInvalid;

    /// <summary>(The name is fixed, with its misspelling.)</summary>
    GameObject dadorevUvurazManangerObject;
    int instancecount = 4, loadinstancecount;
    GameObject MenuObject, MusicObject, SoundObject, LeveleditorBaseObject, gameMainObject, tempInstanceObjects;
    int levelcount = 105, loadlevelCount;
    readonly Dictionary<int, string> levelStringDic = new();

    /// <summary>Whether things on layer 0 passed through each other before the game came, in space and in the plane.</summary>
    bool collisioncache = true, collisioncache2D = true;

    /// <summary>The client has heard how this run ended: nothing goes on after that.</summary>
    bool isTold = true;

    /// <summary>The cubs are free, whether the client has heard of it or not: a player who leaves now keeps the win.</summary>
    public bool isWon => gameMainObject != null && (events.winStarted || LevelData.targetManager?.target is not null && LevelData.CheckTargetComplete());

    /// <summary>For the card at the end: the freed cubs, all cubs, shots and seconds.</summary>
    public int reached, goal, moves;
    public float seconds;
    float began;

    GameEvent events => dadorevUvurazManangerObject.GetComponent<GameEvent>();

    public void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        Log.Info("DadorevUvuraz  Open  levelId:" + levelId);
        if (isInvalid) return;
        (_levelId, _loader, this.messager) = (levelId, loader, messager);
        Preferences.SetInt("OpenLevel", levelId);
        Preferences.Save();
        // The objects of the first loading may have gone with their scene, without a word to the game.
        if (isInFirstLoading && dadorevUvurazManangerObject != null) ReloadLevel();
        else FirstLoad();
    }

    public GAME_STATE State() => state;

    void FirstLoad()
    {
        (isInFirstLoading, state) = (true, GAME_STATE.NONE);
        levelStringDic.Clear();
        loadlevelCount = 0;
        Ball.ForgetListeners();
        GameEvent.ForgetListeners();
        if (dadorevUvurazManangerObject != null) DestroyNow(dadorevUvurazManangerObject);
        dadorevUvurazManangerObject = new GameObject("dadorevUvurazManangerObject");
        dadorevUvurazManangerObject.transform.localScale = Vector3.zero;
        isInvalid = true;
        EnterGame();
    }

    void EnterGame()
    {
        if (state == GAME_STATE.LOADING) return;
        dadorevUvurazManangerObject.AddComponent<GameEvent>();
        Init();
    }

    void Init()
    {
        (collisioncache, collisioncache2D) = (!Physics.LayersTouch(0, 0), !Physics2D.LayersTouch(0, 0));
        IgnoreEachOther(true, true);
        (instancecount, loadinstancecount) = (4, 0);
        for (int i = 1; i <= levelcount; i++)
        {
            int level = i;
            _loader(Folder + "csv/" + level + ".txt", asset =>
            {
                if (asset is not TextAsset text) return;
                levelStringDic[level] = text.text;
                loadlevelCount++;
                CheckLoaded();
            });
        }
        if (LevelEditorBase.THIS != null) loadinstancecount++;
        else LoadRes(Prefabs + "leveleditorbase.prefab", asset => Take(asset, "LevelEditorBase", ref LeveleditorBaseObject));
        _loader(Prefabs + "canvasmenu.prefab", asset => Take(asset, "CanvasMenu", ref MenuObject));
        _loader(Prefabs + "music.prefab", asset => Take(asset, "Music", ref MusicObject));
        _loader(Prefabs + "soundbase.prefab", asset => Take(asset, "SoundBase", ref SoundObject));
    }

    static void IgnoreEachOther(bool inSpace, bool inPlane)
    {
        Physics.SetLayersTouch(0, 0, !inSpace);
        Physics2D.SetLayersTouch(0, 0, !inPlane);
    }

    void Take(EngineObject asset, string name, ref GameObject held)
    {
        if (asset is not GameObject template) return;
        if (held != null) DestroyNow(held);
        held = Copy(template);
        held.name = name;
        held.SetActive(true);
        loadinstancecount++;
        CheckLoaded();
    }

    void CheckLoaded()
    {
        if (isInvalid && loadlevelCount == levelcount && loadinstancecount >= instancecount) OnLoadInstancesDone();
    }

    void OnLoadInstancesDone()
    {
        if (!HasLevel()) return;
        LevelData.LoadLevel(_levelId);
        MenuManager.Instance.OnLoadInstancesDone();
        EnterGamePlay();
    }

    /// <summary>A number without a level counts as lost.</summary>
    bool HasLevel()
    {
        if (levelStringDic.ContainsKey(_levelId)) return true;
        Log.Error("There is no level " + _levelId);
        (isInvalid, isTold) = (false, false);
        Finish(0, false);
        return false;
    }

    void EnterGamePlay()
    {
        isInvalid = false;
        if (state != GAME_STATE.LOADING) LoadGame();
    }

    void LoadGame()
    {
        isTold = false;
        (reached, goal, moves, seconds, began) = (0, 0, 0, 0, Clock.time);
        Clock.timeScale = 1;
        if (tempInstanceObjects != null) DestroyNow(tempInstanceObjects);
        tempInstanceObjects = new GameObject("tempInstanceObjects");
        DestroyGame();
        state = GAME_STATE.LOADING;
        _loader(Prefabs + "zizerodgame.prefab", asset =>
        {
            DestroyGame();
            if (asset is GameObject template) gameMainObject = Copy(template);
            state = GAME_STATE.PLAYING;
            events.OnLevelWasLoaded();
            MenuManager.Instance.SetShowLoading(false);
        });
    }

    void DestroyGame()
    {
        if (gameMainObject != null) DestroyNow(gameMainObject);
        gameMainObject = null;
    }

    /// <summary>Begins the level anew, or another one.</summary>
    public void ReloadLevel()
    {
        if (isInvalid || !isInFirstLoading || state == GAME_STATE.LOADING) return;
        MenuManager.Instance.SetShowLoading(true);
        // First the status: the pause menu would let the game go on after its wait.
        events.Reset();
        MenuManager.Instance.Reset();
        MusicObject.SetActive(true);
        SetRender(true);
        if (!HasLevel()) return;
        LevelData.LoadLevel(_levelId);
        LoadGame();
    }

    public void Reset()
    {
        if (isInvalid || state == GAME_STATE.LOADING) return;
        Log.Info("Reset");
        ReloadLevel();
    }

    public void Pause()
    {
        if (isInvalid || isTold || state == GAME_STATE.LOADING) return;
        Log.Info("Pause");
        state = GAME_STATE.PAUSE;
        Clock.timeScale = 0;
        events.GameStatus = GameState.Pause;
    }

    public void Resume()
    {
        if (isInvalid || isTold) return;
        Log.Info("Resume");
        state = GAME_STATE.PLAYING;
        Clock.timeScale = 1;
        events.GameStatus = mainscript.Instance != null ? mainscript.Instance.afterPause : GameState.Playing;
        // The client may let the game go on while the menu is still open.
        MenuManager.Instance.Reset();
    }

    public void Fail()
    {
        if (isInvalid) return;
        Log.Info("Fail");
        Finish(0, false);
    }

    /// <summary>Tells the client how the run ended, once.</summary>
    /// <param name="score">Only logged.</param>
    public void Finish(int score, bool bWin)
    {
        if (isInvalid || isTold) return;
        Log.Info("Finish bWin:" + bWin + " score:" + score);
        isTold = true;
        if (gameMainObject != null && LevelData.targetManager?.target is not null) (reached, goal, seconds) = (LevelData.GetTargetCount(), LevelData.GetTotalTargetCount(), Clock.time - began);
        state = GAME_STATE.FINISH;
        messager?.Invoke("Finish", [0, bWin, 0]);
    }

    public void Suspend()
    {
        if (isInvalid || state == GAME_STATE.LOADING) return;
        Log.Info("Suspend");
        state = GAME_STATE.SUSPEND;
        SetRender(false);
    }

    public void Close()
    {
        Log.Info("Close");
        state = GAME_STATE.NONE;
        isInFirstLoading = isInvalid = false;
        isTold = true;
        levelStringDic.Clear();
        loadlevelCount = 0;
        Action<string, object[]> last = messager;
        (messager, _loader) = (null, null);
        IgnoreEachOther(collisioncache, collisioncache2D);
        foreach (GameObject leaving in GameObject.FindAllWithTag("Destroy")) DestroyNow(leaving);
        foreach (GameObject held in new[] { gameMainObject, tempInstanceObjects, MenuObject, LeveleditorBaseObject, MusicObject, SoundObject, dadorevUvurazManangerObject })
            if (held != null) DestroyNow(held);
        gameMainObject = tempInstanceObjects = MenuObject = LeveleditorBaseObject = MusicObject = SoundObject = dadorevUvurazManangerObject = null;
        // Last of all: the client may open the next level in answer.
        last?.Invoke("Close", null);
    }

    public int GetStage() => 3;

    /// <summary>Kept: shown it stands far above, and hidden at the origin.</summary>
    public void SetRender(bool bShow)
    {
        Vector3 place = bShow ? new Vector3(0, 9999, 0) : Vector3.zero;
        if (dadorevUvurazManangerObject != null) dadorevUvurazManangerObject.transform.position = place;
        if (gameMainObject != null) gameMainObject.transform.position = place;
    }

    public void LoadRes(string path, Action<EngineObject> callback) => _loader(path, callback);

    /// <summary>Effects that must vanish with the level.</summary>
    public void InsertTempPool(GameObject obj) => obj.transform.SetParent(tempInstanceObjects.transform);

    /// <returns>Null for a number without a level.</returns>
    public string GetLevelMapText(int level) => levelStringDic.GetValueOrDefault(level);

    /// <summary>Where everything belongs that a level makes, so that it goes with it.</summary>
    internal Transform levelRoot => gameMainObject != null ? gameMainObject.transform : tempInstanceObjects.transform;
}
