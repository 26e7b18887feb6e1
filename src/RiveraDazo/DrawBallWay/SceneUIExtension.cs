/*
 * Lets code call SceneExtension.SetGroupVisible directly on a CanvasGroup, as an extension method.
 */
using RiveraDazo.Kits;

namespace DrawBallWay;

public static class SceneUIExtension
{
    public static void SetGroupVisible(this CanvasGroup group, bool isShow) => SceneExtension.SetGroupVisible(group, isShow);
}
