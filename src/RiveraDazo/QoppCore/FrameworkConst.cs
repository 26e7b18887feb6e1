/*
 * Version texts; as constants they are compiled into the code that uses them.
 */
namespace ZizedOzoziru.QoppCore;

public static class FrameworkConst
{
    public const string FrameworkVersion = "190921";
    public const string UiKitVersion = "3.4.0";
}
