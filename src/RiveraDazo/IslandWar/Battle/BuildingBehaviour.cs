/*
 * Fills a Breakable with the hit points that the level's row holds for its building type, and
 * raises the alarm when it is struck.
 */
using static IslandVaz.GameDefine;

namespace IslandVaz;

/// <summary>What has to be broken: a base, a camp or a gold mine. None of them fights.</summary>
public class BuildingBehaviour : Breakable
{
    public EBuildingType mBuildingType;

    NavigationObstacle mObstacle;

    public int MaxHp => mMaxHp;
    public override float Radius => mObstacle.size.x;
    protected override string BreakKey => KEY_BUILDING_BREAK;

    public override void Awake() => mObstacle = GetComponent<NavigationObstacle>();

    public override void SubHp(int hp)
    {
        // The alarm comes before the damage, so it rings while the building still stands even if
        // this blow breaks it.
        WorldManager.Instance.BattleMgr.RingAlarm(Position);
        WorldManager.Instance.BattleMgr.OnBuildingStruck();
        base.SubHp(hp);
    }

    public void Init(ECampType campType, LevelStaticItem levelSI)
    {
        mCampType = campType;
        // A type not listed keeps the maximum it had and is filled up to it.
        mMaxHp = mCurHp = mBuildingType switch
        {
            EBuildingType.Home => levelSI.BasecampHp,
            EBuildingType.Solider => levelSI.MilitarycampHp,
            EBuildingType.Gold => levelSI.GoldmineHp,
            _ => mMaxHp,
        };
    }
}
