namespace VirtualKeyboardArea;

/// <summary>How high things are while the phone's keyboard is open, in pixels.</summary>
public struct KeyboardInfo
{
    public int screenHeight, graphicHeight, decorHeight, visibleDisplayHeight;
    public KeyboardError error;
}
