using System.Collections;

namespace CastleRaid;

/// <summary>Knows who still lives, who leads, and who has won.</summary>
public class GrassGameController : Component
{
    const float ResultDelay = 1;

    public Camera MainCamera;

    /// <summary>Those whom gates add. (Sodier is a soldier, here and below; the names are fixed.)</summary>
    public GameObject SodierPrefab;

    /// <summary>In the order in which they came.</summary>
    readonly List<GrassSodier> _allSodiers = new();
    readonly List<GrassEnemy> _allEnermys = new();

    public GrassSodier FristSodier;
    public GrassEnemy FristEnemy;
    public bool IsGameOver;
    public Action<bool> resultCallback;
    public Action firstSlideCallback;
    public DrawThenArmyMain DTAMain;
    bool _fristSlide;

    /// <summary>Where the finger has dug.</summary>
    public readonly Trail trail = new();

    /// <summary>Foes at the beginning, and those that are left.</summary>
    public int foes { get; private set; }
    public int foesLeft => _allEnermys.Count;

    /// <summary>The player has touched the grass.</summary>
    public bool fristSlide
    {
        get => _fristSlide;
        set
        {
            if (_fristSlide || !value) return;
            firstSlideCallback?.Invoke();
            _fristSlide = true;
        }
    }

    public override void Start() => StartGame();

    public void StartGame()
    {
        DTAMain = GetComponent<DrawThenArmyMain>();
        IsGameOver = false;
        _allSodiers.Clear();
        _allEnermys.Clear();
        foreach (GrassEnemyGroup group in GetComponentsInChildren<GrassEnemyGroup>()) group.Controller = this;
        foreach (GrassEnemy enemy in GetComponentsInChildren<GrassEnemy>())
        {
            enemy.Controller = this;
            AddEnemy(enemy);
        }
        foreach (GrassSodier soldier in GetComponentsInChildren<GrassSodier>())
        {
            soldier.Controller = this;
            AddSodier(soldier);
        }
        foreach (GrassEntity grass in GetComponentsInChildren<GrassEntity>()) (grass.Controller, grass.MainCamera) = (this, MainCamera);
        foes = foesLeft;
        DTAAudioManager.GetSingleton().PlayDTABgMusic();
    }

    public override void OnDestroy() => DTAAudioManager.GetSingleton().StopDTABgMusic();

    public void AddSodier(GrassSodier s)
    {
        if (!_allSodiers.Contains(s)) _allSodiers.Add(s);
        FristSodier = GetFirstSodier();
    }

    public void AddEnemy(GrassEnemy e)
    {
        if (!_allEnermys.Contains(e)) _allEnermys.Add(e);
        FristEnemy = GetFirstEnemy();
    }

    public void RemoveSodier(GrassSodier s)
    {
        _allSodiers.Remove(s);
        FristSodier = GetFirstSodier();
    }

    public void RemoveEnmy(GrassEnemy e)
    {
        _allEnermys.Remove(e);
        FristEnemy = GetFirstEnemy();
    }

    /// <summary>He is gone, which may decide the game.</summary>
    public void RecreaceSodier(GrassSodier s)
    {
        RemoveSodier(s);
        CheckGameOver();
    }

    public void RecreaceEnemy(GrassEnemy e)
    {
        RemoveEnmy(e);
        CheckGameOver();
    }

    /// <summary>The highest one.</summary>
    public GrassSodier GetFirstSodier() => _allSodiers.MaxBy(s => s.transform.position.y);

    /// <summary>The leftmost of those that fight or that soldiers head for.</summary>
    public GrassEnemy GetFirstEnemy() =>
        _allEnermys.Where(e => e.isFighting || (e.BelongGroup.Exists(out GrassEnemyGroup group) && group.EnemyGroupMain)).MinBy(e => e.transform.position.x);

    public List<GrassSodier> GetAllSodier() => _allSodiers;

    public void CheckGameOver()
    {
        if (IsGameOver || (_allEnermys.Count > 0 && _allSodiers.Count > 0)) return;
        IsGameOver = true;
        DTAMain.CloseTips();
        bool won = _allEnermys.Count == 0;
        if (won) CastleRaidEnter.Instance.Celebrate();
        StartTask(Tell(won));
    }

    IEnumerator Tell(bool won)
    {
        yield return Wait.Seconds(ResultDelay);
        DTAAudioManager.GetSingleton().StopDTABgMusic();
        resultCallback?.Invoke(won);
    }

    /// <summary>Adds a soldier a frame. The gate that they come from does not count for them.</summary>
    public IEnumerator CloneSodier(GameObject trigger, int num, Vector3 pos)
    {
        if (trigger == null) yield break;
        for (int i = 0; i < num; i++)
        {
            GameObject made = Copy(SodierPrefab, DTAMain.sodiersRoot);
            made.transform.position = pos;
            if (made.TryGetComponent(out GrassSodier soldier))
            {
                soldier.triggered.Add(trigger);
                soldier.Controller = this;
                AddSodier(soldier);
            }
            yield return Wait.FrameEnd;
        }
    }

    public void SetResultCallBack(Action<bool> callback) => resultCallback = callback;
    public void SetFirstSliderCallBack(Action callback) => firstSlideCallback = callback;
}
