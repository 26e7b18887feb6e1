namespace ZAZIzeves.Scripts.Items;

/// <summary>A block's picture: in its colour, and with the sign of the bonus that its group will leave.</summary>
public class Icon : Component
{
    /// <summary>By the number of the bonus.</summary>
    public List<SpriteIcon> sprites = new();
    public SpriteRenderer spriteRenderer;
    public ColorComponent colorComponent;
    public int iconNum, color;
    public Item item;

    public override void OnEnable()
    {
        colorComponent.OnColorChanged += SetColor;
        item.OnSetLayer += SetLayer;
        item.OnMatch += SetIcon;
        (iconNum, color) = (0, colorComponent.color);
        Show();
    }

    public override void OnDisable()
    {
        colorComponent.OnColorChanged -= SetColor;
        item.OnSetLayer -= SetLayer;
        item.OnMatch -= SetIcon;
    }

    void SetColor(int color)
    {
        this.color = color;
        Show();
    }

    void SetLayer(int layer) => spriteRenderer.sortingOrder = layer;

    void SetIcon(int bonusNum)
    {
        if (iconNum == bonusNum) return;
        iconNum = bonusNum;
        Show();
    }

    void Show()
    {
        if (iconNum < sprites.Count && color >= 0 && color < sprites[iconNum]._sprites.Count) spriteRenderer.sprite = sprites[iconNum]._sprites[color];
    }
}
