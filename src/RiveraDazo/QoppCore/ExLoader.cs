using ZizedOzoziru.UiKit;

namespace ZizedOzoziru.QoppCore;

/// <summary>Also shows pictures of the game's resources: "tex://" and the picture's name.</summary>
public class ExLoader : UiLoader
{
    public const string URL_PREFIX = "tex://";

    protected override void LoadExternal()
    {
        string path = url.Replace(URL_PREFIX, "");
        // A missing prefix, an empty name or an unknown picture all end in the failure below.
        if (url.Contains(URL_PREFIX, StringComparison.Ordinal) && path.Length > 0 && UiKitTextureManager.Instance.GetNTexture(path) is { } texture)
        {
            texture.refCount++;
            OnExternalLoadSuccess(texture);
            return;
        }
        Log.Error("can not find : " + url);
        OnExternalLoadFailed();
    }

    protected override void FreeExternal(UiTexture texture) => texture.refCount--;
}
