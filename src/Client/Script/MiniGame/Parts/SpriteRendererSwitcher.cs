namespace vusk.MiniGameBase;

/// <summary>Shows one of a few sprites in the world. A wrong choice shows nothing.</summary>
public class SpriteRendererSwitcher : SpriteChoice
{
    public SpriteRenderer image;

    public void SwitchByIndex(int index) => Show(GetSpriteByIndex(index));
    public void SwitchByName(string spriteName) => Show(GetSpriteByName(spriteName));

    void Show(Sprite sprite)
    {
        if (image == null) image = GetComponent<SpriteRenderer>();
        if (image != null) image.sprite = sprite;
    }
}
