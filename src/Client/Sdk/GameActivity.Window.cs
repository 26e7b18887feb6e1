namespace Ostrel.Sdk;

// The picture has no cut-outs, bars or keyboard: all of it is visible.
public sealed partial class GameActivity
{
    readonly Window window = new();

    public Window getWindow() => window;

    public bool isFoldable() => false;
    public int getScreenHeight() => Screen.height;
    public int getScreenWidth() => Screen.width;
    public int getDisplayHeight() => Screen.height;
    public int getDisplayWidth() => Screen.width;
    public int getStatusbarHeight() => 0;
    public int GetKeyboardHeight() => 0;
    public int GetWindowVisibleBottom() => Screen.height;
}
