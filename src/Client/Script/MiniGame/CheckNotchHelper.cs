using com.notch;

namespace vusk.MiniGameBase;

/// <summary>How far mini-games keep their interface below the top edge of phones with a notch.</summary>
public static class CheckNotchHelper
{
    const int Inset = 80;

    public static bool isInit, isFlag;

    /// <summary>The last decision.</summary>
    public static bool isNotch = true;
    public static int offset;

    /// <summary>Models that have a notch whatever they report.</summary>
    public static string[] externDevices = ["vivo vivo Y85A", "OPPO PADM00", "OPPO PACM00", "HUAWEI ELS-AN00"];

    public static int CheckNotch()
    {
        NotchHelper.Init();
        // With the switch on, the phone itself keeps the area beside the notch dark.
        if ((Flag_ExternScreen() || NotchHelper.hasNotchScreen()) && !NotchHelper.IsNotchSwitchOpen())
        {
            isNotch = true;
            return offset = Inset;
        }
        NotchHelper.GetSafeArea();
        isNotch = NotchHelper.isNotch;
        if (Application.platform == Platform.IOS) offset = Screen.height / Screen.width > 2 ? Inset : 0;
        if (offset > 0) isNotch = true;
        return offset;
    }

    public static bool Flag_ExternScreen() => Array.IndexOf(externDevices, Device.model) >= 0;
}
