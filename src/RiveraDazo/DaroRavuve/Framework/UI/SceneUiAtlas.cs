namespace vuskDaroRavuve.Scripts.Framework.Tools.UI;

/// <summary>Sprites of one texture, by name.</summary>
public class SceneUiAtlas : DataAsset
{
    public Texture mainTexture;
    public Sprite[] sprites;
    Dictionary<string, Sprite> spriteDic;

    public SceneUiAtlas() => init();

    /// <summary>Of two sprites with one name the later one counts.</summary>
    public void init()
    {
        if (sprites is null) return;
        spriteDic = new();
        foreach (Sprite sprite in sprites) spriteDic[sprite.name] = sprite;
    }

    /// <summary>Null for a name that none has.</summary>
    public Sprite getSprite(string spriteName)
    {
        if (spriteDic is null && sprites is { Length: > 0 }) init();
        return string.IsNullOrEmpty(spriteName) ? null : spriteDic?.GetValueOrDefault(spriteName);
    }
}
