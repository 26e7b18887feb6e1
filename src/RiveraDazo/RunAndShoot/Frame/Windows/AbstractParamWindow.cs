namespace RunAndShootEnter;

/// <summary>A dialog or a tip: it can be told something when it is opened.</summary>
public abstract class AbstractParamWindow : AbstractUIWindow
{
    /// <summary>What it was last opened with.</summary>
    public Params.Params mParam;

    public event Action<Params.Params> onParamChange;

    public void SetParam(Params.Params param)
    {
        mParam = param;
        onParamChange?.Invoke(param);
    }
}
