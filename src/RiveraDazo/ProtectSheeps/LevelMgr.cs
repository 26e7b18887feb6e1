namespace ProtectSheeps;

/// <summary>Which level is played.</summary>
public class LevelMgr : Singleton<LevelMgr>
{
    public int levelId;

    /// <summary>Null for a number without a level.</summary>
    public LevelStaticItem levelItem;

    public int CharacterCount { get; set; }

    public void Init(int levelInde) => (levelId, levelItem) = (levelInde, StaticPool.Get<LevelStatic>().GetByKey(levelInde));

    public LevelStaticItem GetLevelInfo() => levelItem;
    public string GetLvPrefebPath() => "prefab/levelcomponents/" + levelItem.PreferbName + ".prefab";
}
