/*
 * Draws one marker of the level map and lets the player choose it. InitData has to come first,
 * since it fetches the stage table that every redraw reads. A valid click sets the current level
 * and raises OnSelectLevelAction with true, on which all enabled markers redraw and refuse further
 * clicks. Half a second later the road is built and the main window comes back.
 */
using System.Collections;

namespace RunAndShootEnter;

/// <summary>A level on the map.</summary>
public class LevelEventClick : Component
{
    public int level = 1;

    /// <summary>Its body, and how it looks: locked, won, present.</summary>
    public GameObject mode;
    public Material[] matList;

    /// <summary>Places for one, two and three digits, the highest first; and the digits.</summary>
    public GameObject[] digitList;
    public Mesh[] meshList;
    public GameObject lockGo, bonusGo, bonusGo_Broken, bossGo;
    GameObject bossMode;
    public GameObject selectEffect;
    StageConfig _stageConfig;

    /// <summary>A level was chosen: no more clicks.</summary>
    bool isTrigger;

    static GameMgr progress => GameMgr.Instance;

    bool isLocked => level > progress.HeightestLevel;
    /// <summary>
    /// Null for a stage without an entry: it shows neither bonus nor boss, and can be chosen only
    /// while it is the highest level.
    /// </summary>
    RoadType? RoadOf(int stage) => _stageConfig.GetInfo(stage)?.roadType;

    public override void OnEnable()
    {
        isTrigger = false;
        ActionMgr.Instance.OnSelectLevelAction += RefreshInfo;
    }

    public override void OnDisable() => ActionMgr.Instance.OnSelectLevelAction -= RefreshInfo;

    public void InitData(int level)
    {
        _stageConfig = Launch.Instance.ScriptableObjectAssetsCtr.stageConfig;
        this.level = level;
        RefreshInfo(false);
    }

    /// <summary>
    /// The flag becomes isTrigger: true after a choice blocks clicks, false when the map opens
    /// allows them again.
    /// </summary>
    public void RefreshInfo(bool isFlag)
    {
        bool isCurrent = level == progress.CurLevel;
        // Locked wins over current, here and in the size below.
        mode.GetComponent<MeshRenderer>().sharedMaterial = matList[isLocked ? 0 : isCurrent ? 2 : 1];
        transform.localScale = Vector3.one * (!isLocked && isCurrent ? 1.3f : 1);
        selectEffect.SetActive(isCurrent);
        isTrigger = isFlag;
        ShowNumberMode();
    }

    public void ShowNumberMode()
    {
        if (level < 0) return;
        lockGo.SetActive(isLocked);
        string digits = level.ToString();
        // Level 12 has two digits, so only digitList[1] is shown, and its children 0 and 1 get the
        // meshes of 1 and 2. A level may have no more digits than digitList has places.
        for (int i = 0; i < digitList.Length; i++) digitList[i].SetActive(!isLocked && i == digits.Length - 1);
        if (!isLocked)
            for (int i = 0; i < digits.Length; i++) digitList[digits.Length - 1].transform.GetChild(i).GetComponent<MeshRenderer>().sharedMesh = meshList[digits[i] - '0'];

        RoadType? road = RoadOf(level);
        bonusGo.SetActive(road == RoadType.Bonus && isLocked);
        bonusGo_Broken.SetActive(road == RoadType.Bonus && !isLocked);
        bossGo.SetActive(road == RoadType.Boss);
        if (road != RoadType.Boss) return;
        // Kept: the level after it counts, too.
        int bosses = Enumerable.Range(1, level + 1).Count(stage => RoadOf(stage) == RoadType.Boss);
        // The level itself is among those counted, so from level 1 on the index is never below 0.
        // There must be a prefab for each boss counted.
        Exhibit.Put(ref bossMode, Copy(SceneGen.Instance.bossMapPrefabs[bosses - 1]), bossGo.transform);
    }

    public override void OnPointerClick(PointerEvent e)
    {
        // Normal levels may be played again, others only while they are the highest: with 10
        // reached, a normal level 4 is accepted and a boss at 5 refused.
        if (isTrigger || level == progress.CurLevel || isLocked || (RoadOf(level) != RoadType.normal && level != progress.HeightestLevel)) return;
        SoundSys.Instance.PlaySoundByType(SoundType.Button);
        // Before the event, because the markers read CurLevel when they redraw.
        progress.SetCurLevel(level);
        Log.Info("当前关卡等级 ：" + level);
        ActionMgr.Instance.OnSelectLevelAction?.Invoke(true);
        StartTask(ReturnMainWindow());
    }

    public IEnumerator ReturnMainWindow()
    {
        yield return Wait.Seconds(0.5f);
        SceneGen.Instance.GenerateEndLessRoadClip(progress.ReturnInfoId());
        MainWindow.Instance.MapToMainWindow();
    }
}
