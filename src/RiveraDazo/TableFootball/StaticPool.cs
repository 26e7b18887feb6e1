/*
 * Builds the level and settings tables from two text assets and registers them in Awake, so Get
 * can find them only after that.
 */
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

    /// <summary>None when there is no such table.</summary>
    public new static T Get<T>() where T : class, RiveraDazo.Kits.IStatic => Find<T>();
}
