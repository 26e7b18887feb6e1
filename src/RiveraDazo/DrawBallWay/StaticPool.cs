using RiveraDazo.Kits;

namespace DrawBallWay;

/// <summary>The game's tables, for as long as its scene lives.</summary>
public class StaticPool : StaticPoolComponent<StaticPool>
{
    [Stored("mLevelAsset")] TextAsset mLevelAsset;

    public override void Awake()
    {
        base.Awake();
        Register(new LevelStatic(mLevelAsset.bytes));
    }
}
