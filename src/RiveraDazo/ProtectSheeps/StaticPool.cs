/*
 * Builds the level table from the bytes of levelObj and registers it on waking.
 */
using RiveraDazo.Kits;

namespace ProtectSheeps;

public class StaticPool : StaticPoolComponent<StaticPool>
{
    public TextAsset levelObj;

    public override void Awake()
    {
        base.Awake();
        Register(new LevelStatic(levelObj.bytes));
    }
}
