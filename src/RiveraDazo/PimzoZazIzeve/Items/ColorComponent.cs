/*
 * Keeps a colour number and its picture in step. SetColor changes the sprite, stores the number
 * and then tells listeners such as Icon, while RandomizeColor draws once and gives the same number
 * to the nested parts.
 */
using ZAZIzeves.Scripts.LevelHandle;

namespace ZAZIzeves.Scripts.Items;

/// <summary>A part that has a colour, by its number, and a picture for each.</summary>
public class ColorComponent : Component
{
    public int color;
    public List<Sprite> Sprites = new();
    public event Action<int> OnColorChanged;
    public SpriteRenderer spriteRenderer;
    public ColorComponent[] colorComponents = [];
    public bool RandomColorOnAwake;

    public override void Awake() => colorComponents = GetComponentsInChildren<ColorComponent>(inactiveToo: true);

    public override void OnEnable()
    {
        if (RandomColorOnAwake && LevelManager.Instance != null && LevelManager.Instance.maxColors > 0 && !LevelManager.Instance.isReturning) RandomizeColor([]);
    }

    public void SetColor(int color)
    {
        // A number past the list shows the last picture: with 4 sprites, 999 shows index 3, though
        // color still becomes 999.
        if (Sprites.Count > 0 && spriteRenderer != null) spriteRenderer.sprite = Sprites[Math.Clamp(color, 0, Sprites.Count - 1)];
        this.color = color;
        OnColorChanged?.Invoke(color);
    }

    public void RandomizeColor(int[] exceptColors)
    {
        int drawn = ColorGenerator.GenColor(LevelManager.Instance.maxColors, exceptColors, false);
        SetColor(drawn);
        foreach (ColorComponent part in colorComponents)
            if (part != this) part.SetColor(drawn);
    }
}
