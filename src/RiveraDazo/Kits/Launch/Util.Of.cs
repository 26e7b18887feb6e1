namespace RiveraDazo.Kits.Launch;

/// <summary>With pictures of the game's own.</summary>
public class Util<TCopy> : Util where TCopy : ILaunchCopy
{
    /// <param name="setNative">Also gives the image the size of its sprite.</param>
    public static void SetSprite(Image image, string spriteName, string atlasName, bool setNative)
    {
        if (image == null) return;
        image.sprite = Load(spriteName, atlasName, "Sprite is null ");
        if (setNative) image.SetNativeSize();
    }

    public static void SetSprite(SpriteRenderer renderer, string spriteName, string atlasName)
    {
        if (renderer != null) renderer.sprite = Load(spriteName, atlasName, "Sprite is null ");
    }

    /// <param name="complaint">What the log says before the name of one that is missing.</param>
    internal static Sprite Load(string spriteName, string atlasName, string complaint)
    {
        Sprite sprite = LocalAssetMgr<TCopy>.Instance.Load_UISprite(atlasName, spriteName);
        if (sprite == null) Log.Error(complaint + atlasName + "/" + spriteName);
        return sprite;
    }
}
