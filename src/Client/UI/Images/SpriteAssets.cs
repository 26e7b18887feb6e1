namespace Ostrel.UI;

/// <summary>A table of sprites by name and place. Of two with one name the last one stays.</summary>
[ScriptSlots]
public class SpriteAssets : DataAsset
{
    public List<Sprite> m_SpriteList;
    [NotStored] public Dictionary<string, Sprite> m_SpriteMaps;

    public override void OnEnable()
    {
        m_SpriteList ??= new();
        m_SpriteMaps = new Dictionary<string, Sprite>(m_SpriteList.Count);
        for (int i = m_SpriteList.Count - 1; i >= 0; i--)
        {
            Sprite sprite = m_SpriteList[i];
            if (sprite != null && m_SpriteMaps.TryAdd(sprite.name, sprite)) continue;
            m_SpriteList.RemoveAt(i);
            if (sprite != null) Log.Error("[" + name + "]SpriteAsset中已存在名叫[" + sprite.name + "]的Sprite！");
        }
    }

    public Sprite GetSpriteByName(string name) => name is null ? null : m_SpriteMaps.GetValueOrDefault(name);
    public Sprite GetSpriteByIndex(int index) => m_SpriteList[index];
    public int GetSpriteCount() => m_SpriteList.Count;

    /// <summary>These are found by name only once the table is loaded anew.</summary>
    public void AddSpriteList(List<Sprite> list) => (m_SpriteList ??= new()).AddRange(list);
}
