/*
 * Measures the phone's keyboard from what it leaves visible of the game's view. GetHeight takes
 * the visible height from the screen's and, if asked, adds the height of the input line's window.
 * The parts of the sum go into info, together with a KeyboardError that tells whether a step was
 * missing.
 */
namespace VirtualKeyboardArea;

[ScriptSlots]
public static class VirtualKeyboard
{
    /// <summary>How much of the screen the phone's keyboard covers, in pixels.</summary>
    /// <param name="includeInput">With the line above it that shows what is typed.</param>
    /// <param name="inputDlgFiledName">The player's field that holds this line.</param>
    public static int GetHeight(out KeyboardInfo info, bool includeInput = true, string inputDlgFiledName = "b", float screenResolutionFactor = 1)
    {
        info = new KeyboardInfo { error = KeyboardError.OK };
        PhoneObject player = new PhoneClass(Phone.PlayerClass).GetStatic<PhoneObject>("currentActivity").Get<PhoneObject>("player"), view = player.Call<PhoneObject>("getView");
        if (view is null)
        {
            info.error = KeyboardError.NoEngineView;
            return 0;
        }
        using (var visible = new PhoneObject("android.graphics.Rect"))
        {
            // The phone fills in the rectangle it is given, so the object has to exist before the
            // call.
            view.Call("getWindowVisibleDisplayFrame", visible);
            info.visibleDisplayHeight = visible.Call<int>("height");
        }
        // The visible frame is in pixels of the display, so a game drawn smaller is scaled up
        // first. A Screen.height of 1200 and a factor of 0.5 give 2400; with 1500 visible, the
        // keyboard takes 900.
        info.screenHeight = (int)(Screen.height / screenResolutionFactor);
        info.graphicHeight = info.screenHeight - info.visibleDisplayHeight;
        if (!includeInput) return info.graphicHeight;
        // The field is empty while no input line is open, so each step may give null.
        PhoneObject decor = player.Get<PhoneObject>(inputDlgFiledName)?.Call<PhoneObject>("getWindow")?.Call<PhoneObject>("getDecorView");
        if (decor is null)
        {
            info.error = KeyboardError.NoDecor;
            // Still a usable height, only without the input line; info.error tells the difference.
            return info.graphicHeight;
        }
        // With 900 for the keyboard and 120 for the line the result is 1020.
        info.decorHeight = decor.Call<int>("getHeight");
        return info.graphicHeight + info.decorHeight;
    }
}
