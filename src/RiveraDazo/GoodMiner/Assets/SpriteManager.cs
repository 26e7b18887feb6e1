/*
 * Keeps loaded atlases by bundle and path, and sprites by bare name, so that GetSprite needs no
 * atlas. LoadAtlas fetches through GI.AssetMgr and enters the sprites with Add; Remove takes the
 * atlas and its sprites out again. Bundles are not unloaded here.
 */
using RiveraDazo.Kits;

namespace GoodMiner;

using Utility = Quenmoor.Utility;

/// <summary>Sprites by name. A name stands for one sprite in all atlases.</summary>
public class SpriteManager : LazySingleton<SpriteManager>, ISpriteManager
{
    const string prefixAssetBundle = "AssetBundle:", prefixResources = "Resources:";

    readonly Dictionary<string, SpriteAtlas> atlasDic = new();
    readonly Dictionary<string, Sprite> spriteDic = new();

    public SpriteAtlas LoadAtlas(string abPath, string path)
    {
        string key = prefixAssetBundle + abPath + path;
        if (atlasDic.TryGetValue(key, out SpriteAtlas atlas)) return atlas;
        atlas = GI.AssetMgr.LoadAssetBundle(abPath).Load<SpriteAtlas>(path);
        Add(atlas);
        return atlasDic[key] = atlas;
    }

    /// <summary>
    /// A name that is already taken throws, whether it came from an atlas or from LoadSprite.
    /// </summary>
    internal void Add(SpriteAtlas atlas)
    {
        foreach (Sprite sprite in SpritesOf(atlas))
            if (!spriteDic.TryAdd(NameOf(sprite), sprite)) throw new Exception("精灵重名" + NameOf(sprite));
    }

    public void RemoveAtlas(string path) => Remove(prefixResources + path);
    public void RemoveAtlas(string abPath, string path) => Remove(prefixAssetBundle + abPath + path);

    void Remove(string key)
    {
        // An atlas that isn't held is passed over silently.
        if (!atlasDic.Remove(key, out SpriteAtlas atlas)) return;
        foreach (Sprite sprite in SpritesOf(atlas)) spriteDic.Remove(NameOf(sprite));
    }

    static Sprite[] SpritesOf(SpriteAtlas atlas)
    {
        var sprites = new Sprite[atlas.spriteCount];
        atlas.GetSprites(sprites);
        return sprites;
    }

    /// <summary>
    /// Used both to enter and to remove, so the keys agree: "coin(Clone)" becomes "coin".
    /// </summary>
    static string NameOf(Sprite sprite) => sprite.name.Replace("(Clone)", "");

    public Sprite LoadSprite(string abPath, string path)
    {
        // The key comes from the path only; a sprite already known by it is returned without
        // asking the bundle.
        string key = Utility.Path.Last(path);
        if (!spriteDic.TryGetValue(key, out Sprite sprite)) spriteDic[key] = sprite = GI.AssetMgr.LoadAssetBundle(abPath).Load<Sprite>(path);
        return sprite;
    }

    public void RemoveSprite(string key) => spriteDic.Remove(key);
    public void RemoveAllSprites() => spriteDic.Clear();
    /// <summary>
    /// Gives null for an unknown name and loads nothing.
    /// </summary>
    public Sprite GetSprite(string key) => spriteDic.GetValueOrDefault(key);
}
