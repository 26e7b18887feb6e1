namespace ZoraVurEzororu;

/// <summary>Kept: nothing reads these marks.</summary>
public class UIPanelIgnoreComponent : Component
{
    public bool ignoreSelf, ignoreChildren;
}
