using ZizedOzoziru.UiKit;

namespace ZizedOzoziru.QoppCore;

/// <summary>Pictures that elements share. They stay until somebody asks for <see cref="RemoveUnusedTexture"/>.</summary>
public class UiKitTextureManager
{
    static UiKitTextureManager s_instance;

    internal readonly Dictionary<string, UiTexture> _tPool = new();

    public static UiKitTextureManager Instance => s_instance ??= new UiKitTextureManager();

    /// <returns>Null when there is no such picture.</returns>
    public UiTexture GetNTexture(string path)
    {
        if (_tPool.TryGetValue(path, out UiTexture known)) return known;
        return ResourceLoad.LoadSpriteAtlasForUiKit(path).Exists(out Sprite sprite) ? _tPool[path] = new UiTexture(sprite) : null;
    }

    public void RemoveUnusedTexture()
    {
        foreach ((string path, UiTexture texture) in _tPool.ToArray())
        {
            if (texture.refCount != 0) continue;
            ResourceLoad.UnloadResource(texture.sprite);
            _tPool.Remove(path);
        }
    }
}
