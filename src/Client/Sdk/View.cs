namespace Ostrel.Sdk;

/// <summary>The whole picture, all of it visible.</summary>
[PhoneClass("android.view.View")]
public sealed class View
{
    public void getWindowVisibleDisplayFrame(ScreenRectangle into)
    {
        into.left = into.top = 0;
        into.right = Screen.width;
        into.bottom = Screen.height;
    }

    /// <summary>None: nothing is cut out of a desktop's picture.</summary>
    public object getRootWindowInsets() => null;
}
