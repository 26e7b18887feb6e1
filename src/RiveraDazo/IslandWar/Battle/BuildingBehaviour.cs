using static IslandVaz.GameDefine;

namespace IslandVaz;

/// <summary>What has to be broken: a base, a camp or a gold mine. None of them fights.</summary>
public class BuildingBehaviour : Component, IBattleUnit
{
    public EBuildingType mBuildingType;
    public float mHeadHeight;

    NavigationObstacle mObstacle;
    int mMaxHp, mCurHp;
    ECampType mCampType;
    SoliderHeadUI mHeadUI;

    public virtual int InstanceID => instanceId;
    public virtual ECampType CampType => mCampType;
    public virtual bool IsDead => mCurHp == 0;
    public virtual Vector3 Position => transform.position;
    public virtual float Radius => mObstacle.size.x;
    public virtual int AtkRange => 0;
    public virtual int WarningRange => 0;
    public virtual int AtkVal => 0;
    public virtual int DefVal => 0;
    public virtual NavigationAgent MoveAgent => null;

    public override void Awake() => mObstacle = GetComponent<NavigationObstacle>();

    public void Init(ECampType campType, LevelStaticItem levelSI)
    {
        mCampType = campType;
        int hp = mBuildingType switch
        {
            EBuildingType.Home => levelSI.BasecampHp,
            EBuildingType.Solider => levelSI.MilitarycampHp,
            EBuildingType.Gold => levelSI.GoldmineHp,
            _ => mMaxHp,
        };
        mMaxHp = mCurHp = hp;
    }

    public void ToBattle() => WorldManager.Instance.BattleMgr.AddBattleUnit(this);

    public virtual void SubHp(int hp)
    {
        if (IsDead) return;
        mCurHp = Math.Max(0, mCurHp - hp);
        SoliderHeadUI.Show(ref mHeadUI, transform, mHeadHeight, ECampType.Enemy, mCurHp, mMaxHp);
        if (IsDead) Break();
    }

    void Break()
    {
        BattleManager battle = WorldManager.Instance.BattleMgr;
        battle.OnBattleUnitDead(this);
        battle.RemoveBattleUnit(this);
        battle.Place(KEY_BUILDING_BREAK, Position, transform.rotation);
        SoundManager.Instance.PlayBuildingBreak();
        OnRecycle();
    }

    public virtual void OnBattleResult(ECampType winCamp) { }

    public virtual void OnRecycle()
    {
        ClearHeadUI();
        PrefabPoolManager.Instance.Recycle(gameObject);
    }

    public void ClearHeadUI() => SoliderHeadUI.Recycle(ref mHeadUI);
}
