namespace ZizedOzoziru.UiKit;

/// <summary>Makes a template an item of an interface package, with what code can switch and play on it.</summary>
public sealed class PackageItem : Component
{
    /// <summary>Like "ui://Battle/Head". A class may stand for it: see <see cref="UiClasses"/>.</summary>
    public string address = "";
    public List<UiController> controllers = new();
    public List<UiTransition> transitions = new();
}
