/*
 * Builds the level table from mLevelObj and registers it for StaticPool.Get callers.
 */
using RiveraDazo.Kits;

namespace TransRun;

public class StaticPool : StaticPoolComponent<StaticPool>
{
    public TextAsset mLevelObj;

    public override void Awake()
    {
        base.Awake();
        Register(new LevelStatic(mLevelObj.bytes));
    }
}
