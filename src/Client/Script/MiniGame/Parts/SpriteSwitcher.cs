namespace vusk.MiniGameBase;

/// <summary>Shows one of a few sprites on an image, in the world, or on both. A wrong choice shows nothing.</summary>
public class SpriteSwitcher : SpriteChoice
{
    public Image image;
    public SpriteRenderer sp;

    public override void Awake()
    {
        if (image == null) image = GetComponent<Image>();
        if (sp == null) sp = GetComponent<SpriteRenderer>();
    }

    public void SwitchByIndex(int index)
    {
        if (image != null) image.sprite = GetSpriteByIndex(index);
        if (sp != null) sp.sprite = GetSpriteByIndex(index);
    }

    public void SwitchByName(string spriteName)
    {
        if (image != null) image.sprite = GetSpriteByName(spriteName);
        if (sp != null) sp.sprite = GetSpriteByName(spriteName);
    }
}
