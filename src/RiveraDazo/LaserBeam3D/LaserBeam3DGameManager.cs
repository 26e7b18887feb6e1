namespace LaserBeam3D;

/// <summary>The referee: counts villains and stones, watches the time, and tells the first thing that decides the round.</summary>
public class LaserBeam3DGameManager : Component
{
    const float WinSeconds = 3, HostageSeconds = 3, MeltedSeconds = 0.5f;

    static LaserBeam3DGameManager _ins;

    public static LaserBeam3DGameManager Ins => _ins;

    /// <summary>Villains alive.</summary>
    [NotStored] public int m_Enemys;

    /// <summary>Seconds played.</summary>
    [NotStored] public float m_Timer;

    /// <summary>Seconds that a round may last.</summary>
    public float m_SetTime = 90;

    /// <summary>Stones that are still worth cutting.</summary>
    [NotStored] public List<GameObject> MeltObjs = new();
    [NotStored] public List<LaserBeam3DHostage> HostagePC = new();

    public Label LevelNumUI, TipText;

    /// <summary>Fills the screen behind all buttons; the beam obeys only presses on it.</summary>
    public Image GameUIBKImg;

    /// <summary>For the dead.</summary>
    public Material m_GrayMaterial;
    public SoundSource m_AudioSource;
    public Camera m_Camera;

    /// <summary>The level can still be won when no stone is left.</summary>
    [NotStored] public bool IsMeltFail;

    /// <summary>Shown as soon as the round is won.</summary>
    public GameObject feast;

    readonly Dictionary<string, Action> eventDic = new();
    readonly List<PointerHit> hits = new();

    public int m_LevelNum { get; set; }

    /// <summary>The round is decided.</summary>
    public bool m_IsGameEnd { get; private set; }

    public override void Awake()
    {
        if (_ins == null) _ins = this;
    }

    public override void Start()
    {
        Input.multiTouchEnabled = false;
        m_AudioSource.volume = LaserBeam3DEnter.SEVolume;
        LevelNumUI.text = m_LevelNum.ToString(System.Globalization.CultureInfo.InvariantCulture);
        TipText.text = LaserBeam3DEnter.Instance.tip;
        if (LaserBeam3DEnter.Instance.currentLevelId != 1) TipText.gameObject.SetActive(false);
    }

    public override void Update()
    {
        if (m_IsGameEnd) return;
        m_Timer += Clock.deltaTime;
        if (m_Timer > m_SetTime) GameEnd(false, 0);
    }

    public void AddEventListener(string name, Action action) => eventDic[name] = eventDic.GetValueOrDefault(name) + action;
    public void EventTrigger(string name) => eventDic.GetValueOrDefault(name)?.Invoke();

    public void AddMeltObjs(GameObject obj) => MeltObjs.Add(obj);

    public void SubMeltObjs(GameObject obj)
    {
        Log.Info("SubMeltObjs  SubMeltObjs!");
        MeltObjs.Remove(obj);
        if (MeltObjs.Count == 0 && !IsMeltFail) GameEnd(false, MeltedSeconds);
    }

    public void AddEnemy()
    {
        m_Enemys++;
        LaserBeam3DEnter.Instance.goal++;
    }

    public void KillEnemy()
    {
        if (!m_IsGameEnd) LaserBeam3DEnter.Instance.reached++;
        if (m_Enemys > 0) m_Enemys--;
        if (m_Enemys == 0) GameEnd(true, WinSeconds);
    }

    public void KillHostage() => GameEnd(false, HostageSeconds);

    /// <summary>Only the first call decides.</summary>
    /// <param name="time">Seconds in which the ending is shown before the client hears of it.</param>
    public void GameEnd(bool flag, float time)
    {
        if (m_IsGameEnd) return;
        m_IsGameEnd = true;
        // Nothing is cut any more, so nobody is shown how.
        EventTrigger("HideHelpObj");
        if (flag)
        {
            LaserBeam3DEnter.Instance.Celebrate();
            foreach (LaserBeam3DHostage hostage in HostagePC) hostage.SetGameEnd();
            feast.SetActive(true);
        }
        CallLater(flag ? nameof(GameWin) : nameof(GameFail), time);
    }

    public void GameWin()
    {
        Log.Info("游戏胜利!");
        LaserBeam3DAudioManager.Ins.PlaySE(m_AudioSource, LaserBeam3DAudioManager.Ins.WinSE);
        LaserBeam3DEnter.Instance.GameOver(true);
    }

    public void GameFail()
    {
        Log.Info("游戏失败!");
        LaserBeam3DAudioManager.Ins.PlaySE(m_AudioSource, LaserBeam3DAudioManager.Ins.FailSE);
        LaserBeam3DEnter.Instance.GameOver(false);
    }

    /// <summary>Whether this is what a finger touches there.</summary>
    public bool IsClickObj(Vector2 position, Graphic element)
    {
        hits.Clear();
        EventSystem.current.RaycastAll(new PointerEvent { position = position }, hits);
        return hits.Count > 0 && hits[0].gameObject == element.gameObject;
    }
}
