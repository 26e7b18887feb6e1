namespace Ostrel.UI;

/// <summary>Shows one of a few sprites on its object.</summary>
[ScriptSlots]
public class SpriteSwitcher : Component
{
    public List<Sprite> SpriteList = new();

    /// <summary>Shown from the start; -1 leaves the object as it is.</summary>
    public int UseIndex = -1;

    public override void Awake() => Switch(UseIndex);

    public void Switch(int index)
    {
        if (Choose(index) && TryGetComponent(out Image image)) image.sprite = SpriteList[index];
    }

    /// <summary>The same for a sprite in the world.</summary>
    public void SwitchSpriteRenderer(int index)
    {
        if (Choose(index) && TryGetComponent(out SpriteRenderer renderer)) renderer.sprite = SpriteList[index];
    }

    /// <summary>Leaves <see cref="UseIndex"/> alone.</summary>
    public void SwitchSpriteByName(string name)
    {
        Sprite found = SpriteList.Find(s => s != null && s.name == name);
        if (found != null && TryGetComponent(out Image image)) image.sprite = found;
    }

    bool Choose(int index)
    {
        if (index < 0 || index >= SpriteList.Count) return false;
        UseIndex = index;
        return true;
    }
}
