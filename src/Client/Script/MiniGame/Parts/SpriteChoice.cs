namespace vusk.MiniGameBase;

/// <summary>A list of sprites, found by place or by name.</summary>
public abstract class SpriteChoice : Component
{
    public List<Sprite> spriteList = new();

    /// <summary>Made at the first look into the list; what comes into the list later has no name here.</summary>
    protected Dictionary<string, Sprite> spriteDic;

    void Prepare() => spriteDic ??= spriteList.ToDictionary(s => s.name);

    public Sprite GetSpriteByIndex(int index)
    {
        Prepare();
        if (index >= 0 && index < spriteList.Count) return spriteList[index];
        Log.Error(string.Format("索引值不正确: {0}", index));
        return null;
    }

    public Sprite GetSpriteByName(string clipName)
    {
        Prepare();
        if (spriteDic.TryGetValue(clipName, out Sprite found)) return found;
        Log.Error("找不到对应名字的Sprite: " + clipName);
        return null;
    }
}
