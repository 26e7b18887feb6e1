namespace RunAndShootEnter;

/// <summary>Marks a dialog. It closes itself.</summary>
public class NewUIDlg : AbstractUIWindow
{
    public UIDlgId dlg;

    /// <summary>What it was last opened with.</summary>
    public Params.Params mParam;

    public event Action<Params.Params> onParamChange;

    public void SetParam(Params.Params param)
    {
        mParam = param;
        onParamChange?.Invoke(param);
    }
}
