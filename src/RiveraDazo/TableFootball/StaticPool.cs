using RiveraDazo.Kits;

namespace RiveraDazo.TableFootball;

public class StaticPool : StaticPoolComponent<StaticPool>
{
    public TextAsset mLevelObj, mGlobalObj;

    public override void Awake()
    {
        base.Awake();
        Register(new LevelStatic(mLevelObj.bytes));
        Register(new GlobalConfigStatic(mGlobalObj.bytes));
    }
}
