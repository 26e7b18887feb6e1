/*
 * Start gives each brush a picture as large as the mask's layer and begins an endless task. In
 * each round that task finds the box around the brush, clears the covered pixels in its own
 * picture and hands box, radius and index to DrawBack. The index must be set before Start, which
 * decides by it whose picture is shown.
 */
using System.Collections;

namespace vuskVuduzUzizo.Scripts;

/// <summary>A brush that rubs wherever it is, several times a second. The first one of a puzzle holds the layer that is seen.</summary>
public class DrawMask2 : Component
{
    public SpriteMask mask;
    public Action<dV2> DrawBack;

    /// <summary>Has no effect.</summary>
    public bool Drawable = true;

    /// <summary>Given by the puzzle, which switches the brush on afterwards.</summary>
    [NotStored] public int index = -1;

    [NotStored] public Vector3 lastPosition;
    [NotStored] public Picture maskTexture;
    [NotStored] public SpriteRenderer spriteRenderer;

    /// <summary>Half its size, in metres.</summary>
    [NotStored] public float spriteWidth, spriteHeight;

    /// <summary>In pixels.</summary>
    [NotStored] public float cirleR;

    public override void Start()
    {
        lastPosition = transform.position;
        var layer = (Picture)mask.sprite.texture;
        maskTexture = new Picture(layer.width, layer.height);
        // The brush with index 0 puts its copy on the mask; another one keeps a blank picture, and
        // what it rubs is told through DrawBack.
        if (index == 0)
        {
            maskTexture.SetPixels(layer.GetPixels());
            maskTexture.Apply();
            mask.sprite = new Sprite(maskTexture, new Rect(0, 0, layer.width, layer.height), new Vector2(0.5f, 0.5f));
        }
        spriteRenderer = GetComponent<SpriteRenderer>();
        Vector3 half = spriteRenderer.bounds.size / 2;
        (spriteWidth, spriteHeight) = (half.x, half.y);
        cirleR = GetComponent<CircleCollider2D>().radius * 100;
        StartTask(Rub());
    }

    IEnumerator Rub()
    {
        while (true)
        {
            // This is a pause and no skip: a brush that stands still goes on rubbing, about every
            // 0.15 seconds instead of 0.05.
            if (transform.position == lastPosition || !enabled) yield return Wait.Seconds(0.1f);
            lastPosition = transform.position;
            // Local, because Reach takes the parent's origin for the middle of the layer.
            Vector3 at = transform.localPosition;
            (int minX, int maxX) = Reach(at.x, spriteWidth, maskTexture.width);
            (int minY, int maxY) = Reach(at.y, spriteHeight, maskTexture.height);
            var rubbed = new dV2 { index = index, minX = minX, maxX = maxX, minY = minY, maxY = maxY, radius = cirleR };
            for (int x = minX; x <= maxX; x++)
                for (int y = minY; y <= maxY; y++)
                    if (rubbed.Covers(x, y)) maskTexture.SetPixel(x, y, default);
            DrawBack?.Invoke(rubbed);
            yield return Wait.Seconds(0.05f);
        }
    }

    /// <summary>
    /// A metre is 100 pixels. At 0.5 with half 0.25 and size 400, the middle is 250 and the reach
    /// 225 to 275. Wholly outside the layer, the lower end exceeds the upper one and the loops do
    /// nothing.
    /// </summary>
    static (int, int) Reach(float at, float half, int size)
    {
        float middle = MathF.Floor(at * 100) + size / 2;
        return ((int)MathF.Floor(MathF.Max(0, middle - half * 100)), (int)MathF.Floor(MathF.Min(size, middle + half * 100)));
    }
}
