/*
 * Holds the panel names that VuduzUzizoEnter gives to UIManager to show, hide and close panels.
 * The fields can be assigned, but its home array copies six of them once, so a later change would
 * not reach the panels that Reset hides.
 */
namespace vuskVuduzUzizo.Scripts.Common;

/// <summary>The panels; each is a template of this name.</summary>
public static class UIDefine
{
    public static string GamePanel = "GamePanel";
    public static string ResultPanel = "ResultPanel";
    public static string MainPanel = "MainPanel";
    public static string HintPanel = "HintPanel";
    public static string TopBarPanel = "TopBarPanel";
    public static string SignInPanel = "SignInPanel";
    public static string LevelPanel = "LevelPanel";
    public static string LoadingPanel = "LoadingPanel";
    public static string SettingPanel = "SettingPanel";
    public static string AdMaskPanel = "AdMaskPanel";
    public static string AdFailPanel = "AdFailPanel";
    public static string ShopPanel = "ShopPanel";
}
