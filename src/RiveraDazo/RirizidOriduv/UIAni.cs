namespace RirizidOriduv;

/// <summary>Shows on a canvas what a sprite in the world shows.</summary>
public class UIAni : Component
{
    public SpriteRenderer sr;
    public Image image;

    public override void Update() => image.sprite = sr.sprite;
}
