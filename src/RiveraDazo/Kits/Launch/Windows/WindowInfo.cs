namespace RiveraDazo.Kits.Launch;

/// <summary>A window's settings.</summary>
public class WindowInfo : Component
{
    public WindowType windowType;
    public OpenAnimType animType, closeAnimType;

    /// <summary>Seconds that it takes to open, and to close.</summary>
    public float animTime = 0.3f;

    /// <summary>A touch beside its contents closes it.</summary>
    public bool closeOnEmpty;

    /// <summary>Darkens what lies behind it.</summary>
    public bool mask;

    /// <summary>Where it comes from and goes to, and where it is open.</summary>
    public Vector3 defaultPos, openPos;

    /// <summary>Of a group only one is open; 0 is no group.</summary>
    public int group;
}
