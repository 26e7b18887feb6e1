using static IslandVaz.GameDefine;

namespace IslandVaz;

/// <summary>A wall. Nobody needs it broken to win, but it stands in the way.</summary>
public class Barricade : Component, IBattleUnit
{
    public float mHeadHeight;

    NavigationArea mVolume;
    int mMaxHp, mCurHp;
    ECampType mCampType;
    SoliderHeadUI mHeadUI;

    public int InstanceID => instanceId;
    public ECampType CampType => mCampType;
    public bool IsDead => mCurHp == 0;
    public Vector3 Position => transform.position;
    public float Radius => MathF.Min(mVolume.size.x, mVolume.size.z);
    public int AtkRange => 0;
    public int WarningRange => 0;
    public int AtkVal => 0;
    public int DefVal => 0;
    public NavigationAgent MoveAgent => null;

    public override void Awake() => mVolume = GetComponent<NavigationArea>();

    public void Init(ECampType campType, LevelStaticItem levelSI)
    {
        mCampType = campType;
        mMaxHp = mCurHp = levelSI.PalingHp;
    }

    public void ToBattle() => WorldManager.Instance.BattleMgr.AddBattleUnit(this);

    public void SubHp(int hp)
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
        battle.Place(KEY_BARRICADE_BREAK, Position, transform.rotation);
        SoundManager.Instance.PlayBuildingBreak();
        OnRecycle();
        // The way is free.
        WorldManager.Instance.NavMesh.Refresh();
    }

    public void OnBattleResult(ECampType winCamp) { }

    public void OnRecycle()
    {
        ClearHeadUI();
        PrefabPoolManager.Instance.Recycle(gameObject);
    }

    public void ClearHeadUI() => SoliderHeadUI.Recycle(ref mHeadUI);
}
