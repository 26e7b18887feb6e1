/*
 * Tags a tip window with the id under which UIMgr registers and shows it.
 */
namespace RunAndShootEnter;

/// <summary>Marks a tip.</summary>
public class NewUITip : AbstractParamWindow
{
    public static string folder = "prefab/UI/";

    public UITipId tip;

    public static GameObject GetPrefable(string path) => Resources.Load<GameObject>(folder + path);
}
