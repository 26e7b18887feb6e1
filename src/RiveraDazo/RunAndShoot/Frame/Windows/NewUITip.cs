namespace RunAndShootEnter;

/// <summary>Marks a tip.</summary>
public class NewUITip : AbstractUIWindow
{
    public static string folder = "prefab/UI/";

    public UITipId tip;

    /// <summary>What it was last opened with.</summary>
    public Params.Params mParam;

    public event Action<Params.Params> onParamChange;

    public void SetParam(Params.Params param)
    {
        mParam = param;
        onParamChange?.Invoke(param);
    }

    public static GameObject GetPrefable(string path) => Resources.Load<GameObject>(folder + path);
}
