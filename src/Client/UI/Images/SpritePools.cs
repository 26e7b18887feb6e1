namespace Ostrel.UI;

/// <summary>The sprites that a text on the same object shows between its characters.</summary>
[ScriptSlots]
public class SpritePools : Component
{
    public List<Sprite> m_SpriteList = new();

    public Sprite GetByIndex(int index) => index >= 0 && index < m_SpriteList.Count ? m_SpriteList[index] : null;
    public Sprite GetByName(string name) => m_SpriteList.Find(s => s != null && s.name == name);
}
