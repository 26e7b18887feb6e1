namespace Ostrel.Sdk;

/// <summary>The phone's window. Its flags are taken and change nothing.</summary>
[PhoneClass("android.view.Window")]
public sealed class Window
{
    WindowAttributes attributes = new();

    public void setFlags(int flags, int mask) { }
    public void addFlags(int flags) { }
    public WindowAttributes getAttributes() => attributes;
    public void setAttributes(WindowAttributes value) => attributes = value;
    public View getDecorView() => new();
}
