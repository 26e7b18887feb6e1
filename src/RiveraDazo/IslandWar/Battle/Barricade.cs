using static IslandVaz.GameDefine;

namespace IslandVaz;

/// <summary>A wall. Nobody needs it broken to win, but it stands in the way.</summary>
public class Barricade : Breakable
{
    NavigationArea mVolume;

    public override float Radius => MathF.Min(mVolume.size.x, mVolume.size.z);
    protected override string BreakKey => KEY_BARRICADE_BREAK;

    public override void Awake() => mVolume = GetComponent<NavigationArea>();

    public void Init(ECampType campType, LevelStaticItem levelSI)
    {
        mCampType = campType;
        mMaxHp = mCurHp = levelSI.PalingHp;
    }

    protected override void Break()
    {
        base.Break();
        // The way is free.
        WorldManager.Instance.NavMesh.Refresh();
    }
}
