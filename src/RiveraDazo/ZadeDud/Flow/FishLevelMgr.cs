using RiveraDazo.ZadeDud.Vorrik;

namespace RiveraDazo.ZadeDud;

/// <summary>Builds the level to play from its template. Each game derives its own.</summary>
public class FishLevelMgr : VorqMonoSingleton<FishLevelMgr>
{
    /// <summary>By the game's own numbers.</summary>
    public UDictionary<int, SampleLevel> levels = new();
    [NotStored] public SampleLevel curLevelPrefab, curLevel;
    [NotStored] public int currentLevelIndex;
    [NotStored] public LevelConfig config;
    [NotStored] public ZadeDudGameType GameType;

    /// <summary>By which the numbers of the level's fish are multiplied.</summary>
    [NotStored] public float currentMg;

    public override void Start() { if (curLevelPrefab != null) curLevelPrefab.gameObject.SetActive(false); }

    public virtual void StartGame() => Managers.referee.Init();
    public virtual void OnValidate() { }

    /// <param name="index">The game's own number.</param>
    /// <param name="reset">Begun anew; makes no difference here.</param>
    public virtual void GenLevel(int index, bool reset)
    {
        currentLevelIndex = index;
        config = Managers.config.LevelConfigs[index - 1];
        currentMg = config.mg;
        Log.Info("current level is " + config.LevelIndex);
        Make(index, index);
    }

    /// <summary>Takes the place of the level that is there.</summary>
    /// <param name="index">Told when it is missing.</param>
    /// <param name="key">Of its template.</param>
    protected void Make(int index, int key)
    {
        curLevelPrefab = levels.GetValueOrDefault(key);
        ClearLevel();
        if (curLevelPrefab == null)
        {
            Log.Error(string.Format("not such level : {0}", index));
            return;
        }
        curLevelPrefab.gameObject.SetActive(false);
        curLevel = Copy(curLevelPrefab, VorqGame.Instance.transform);
        curLevel.gameObject.SetActive(true);
    }

    public void ClearLevel()
    {
        if (curLevel != null) VorqGame.DestroyVorq(curLevel.gameObject);
        curLevel = null;
    }

    public override void OnDestroy()
    {
        base.OnDestroy();
        ClearLevel();
    }
}
