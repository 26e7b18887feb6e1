namespace ZizedOzoziru.UiKit;

/// <summary>What becomes of a package's file when the package goes.</summary>
public enum DestroyMethod
{
    /// <summary>It is let go, and freed when nothing else uses it.</summary>
    Unload,
    Destroy,
}
