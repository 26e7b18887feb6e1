using RiveraDazo.Kits.Pursuit;

namespace WexloUrgentPursuit;

/// <summary>Which level is played, and in which part of the town.</summary>
public class LevelController : SingletonMono<LevelController>
{
    [NotStored] public int CurrentLevelNum;
    public int TotleLevelNum;

    /// <summary>0 or 1 for each level: the old town, or the new one.</summary>
    public int[] levelSprite = [];

    public int style => levelSprite[Math.Clamp(CurrentLevelNum - 1, 0, levelSprite.Length - 1)];

    public override void Awake()
    {
        base.Awake();
        CurrentLevelNum = WexloUrgentPursuitEnter.Instance.levelId;
    }
}
