namespace ZizedOzoziru.UiKit;

/// <summary>Makes an image of a package an <see cref="UiLoader"/>, whose picture has an address.</summary>
[Requires(typeof(Image))]
public sealed class PictureSlot : Component
{
    /// <summary>What it shows at first.</summary>
    public string url = "";
}
