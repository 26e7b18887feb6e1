namespace Ostrel.Sdk;

/// <summary>What a window was asked to look like.</summary>
[PhoneClass("android.view.WindowManager$LayoutParams")]
public sealed class WindowAttributes
{
    public int flags, layoutInDisplayCutoutMode;
}
