using System.Collections;

namespace SwordCutRun;

/// <summary>Loads the level, counts the sword's length, and says how a run ends.</summary>
public partial class GameMgr : SingletonMonoBehaviorNoDestroy<GameMgr>
{
    public LevelView levelView;

    /// <summary>The level comes below it.</summary>
    public Transform levelNode;

    /// <summary>Seconds from the end of a run until the client hears of it.</summary>
    public float delayTime = 2;

    public ParticleSystem addSpeedFx;
    public PlayerCtrl playerCtrl;

    /// <summary>Nothing is drawn while a level loads.</summary>
    public Camera gameCamera, uiCamera;

    public GameObject startPrefab, middlePrefab, endPrefab;
    public GameObject itemPrefab1, itemPrefab2, dragonPrefab1, dragonPrefab2, addSpeedPrefab;

    GameObject m_levelObj;

    /// <summary>Templates of levels by name.</summary>
    readonly Dictionary<string, GameObject> m_prefabDic = new();

    Tween m_tweenDelay;
    float m_length;

    /// <summary>The run is decided.</summary>
    bool m_end;

    /// <summary>Nobody wants to hear of the result any more.</summary>
    bool m_isEnd;

    /// <summary>A level is in place.</summary>
    bool m_isBorn;

    Action m_callback;

    public bool isOver => m_end;

    /// <summary>Of game time, since the first press.</summary>
    public float ranSeconds { get; private set; }

    protected override void Init() => addScoreTxt.transform.localScale = Vector3.zero;

    /// <param name="callback">Called once the level is in place.</param>
    /// <param name="isReset">Begins anew; nothing happens while there is no level yet.</param>
    public void SetInitStatus(Action callback, bool isReset)
    {
        if (isReset && !m_isBorn) return;
        m_callback = callback;
        m_end = false;
        KillPopup();
        m_showScore = m_length = ranSeconds = 0;
        UpdateLength(0);
        ShowAddSpeedFx(false);
        addScoreTxt.transform.localScale = Vector3.zero;
        playerCtrl.ResetPlayer();
        levelView.UpdateLevel();
        SetCameras(false);
        if (m_levelObj != null) DestroyNow(m_levelObj);
        m_isBorn = false;
        StartTask(BornLevel());
    }

    void SetCameras(bool on) => gameCamera.enabled = uiCamera.enabled = on;

    IEnumerator BornLevel()
    {
        yield return Wait.FrameEnd;
        string name = $"Level{SwordCutRunEnter.Instance.curLevelId}";
        if (m_prefabDic.TryGetValue(name, out GameObject prefab)) InitLevel(prefab);
        else
        {
            SwordCutRunEnter.Instance.loader($"riveradazo/swordcutrun/prefab/level/{name.ToLowerInvariant()}.prefab", asset =>
            {
                // The game may be closed by now.
                if (this == null) return;
                if (asset is not GameObject loaded)
                {
                    SwordCutRunEnter.Instance.Refuse();
                    return;
                }
                m_prefabDic[name] = loaded;
                InitLevel(loaded);
            });
        }
        MainCtxEvtManager.PubEvt(MainEventDefine.GUIDE_STATE_EVENT, true);
    }

    void InitLevel(GameObject prefab)
    {
        m_levelObj = prefab.PutBelow(levelNode);
        SetCameras(true);
        m_callback?.Invoke();
        m_isBorn = true;
        m_isEnd = false;
    }

    public override void Update()
    {
        if (SceneMgr.Instance != null && SceneMgr.Instance.isRunning) ranSeconds += Clock.deltaTime;
    }

    public GameObject LevelObj() => m_levelObj;

    public void UpdateLength(float length) => levelView.UpdateLength(length);

    /// <param name="val">What a cut brings, or a hit takes. At 0 the run is lost.</param>
    public void AddLength(float val)
    {
        ShowScore(val);
        m_length += val;
        if (m_length <= 0)
        {
            m_length = 0;
            ResultFail();
        }
        UpdateLength(m_length);
    }

    public void ShowAddSpeedFx(bool on)
    {
        addSpeedFx.gameObject.SetActive(on);
        if (on) addSpeedFx.Play();
    }

    /// <summary>The finish is reached.</summary>
    public void ResultSuccuss()
    {
        if (m_end) return;
        SoundMgr.Instance.PlayAudio(0, 1, false);
        SceneMgr.Instance.StopMove();
        m_end = true;
        SwordCutRunEnter.Instance.Celebrate();
        Report(SwordCutRunEnter.Instance.Success);
    }

    public void ResultFail()
    {
        if (m_end) return;
        StopGame();
        SoundMgr.Instance.PlayAudio(1, 1, false);
        Report(SwordCutRunEnter.Instance.Lose);
    }

    void Report(Action result)
    {
        SwordCutRunEnter entry = SwordCutRunEnter.Instance;
        (entry.reached, entry.goal) = ((int)(SceneMgr.Instance.share * 100), 100);
        ItemCtrl[] items = [.. m_levelObj.GetComponentsInChildren<ItemCtrl>().Where(item => item.canBeCut)];
        (entry.stars, entry.allStars) = (items.Count(item => item.IsCut), items.Length);
        m_tweenDelay = Tweens.Later(delayTime, () =>
        {
            if (!m_isEnd) result();
        });
    }

    /// <summary>The road stands, and the sword cuts nothing more.</summary>
    public void StopGame()
    {
        playerCtrl.SetBoxColliderEnabled(false);
        if (SceneMgr.Instance != null) SceneMgr.Instance.StopMove();
        m_end = true;
    }

    /// <summary>Takes back a result that was not told yet.</summary>
    public void StopSuccess()
    {
        m_isEnd = true;
        m_tweenDelay?.Stop();
    }

    public override void OnDestroy()
    {
        KillPopup();
        StopSuccess();
    }
}
