/*
 * Awake lays a mask of the same size over the target's picture, white where that picture can be
 * seen and clear where it was clear from the start. Each step of a drag clears the mask's pixels
 * around the object's own position, which this code only reads, and letting go measures how much
 * of the visible part is gone. From a share of 0.95 on, WinBack is called.
 */
namespace vuskVuduzUzizo.Scripts;

/// <summary>A brush that rubs a layer away where it is dragged, and looks whether enough is gone when it is let go.</summary>
public class DrawMask : Component
{
    const float ReferenceWidth = 750, ReferenceHeight = 1344;

    /// <summary>Shows the layer where it is opaque.</summary>
    public SpriteMask mask;

    /// <summary>Half the brush, in pixels of the layer.</summary>
    public float width = 50;

    /// <summary>What is to be rubbed away.</summary>
    public SpriteRenderer target;

    /// <summary>Has no effect.</summary>
    public int PixelsPreUnit = 100;
    public Action WinBack;
    public bool isSquare;

    /// <summary>Half sides of a square brush, in pixels.</summary>
    public float SquareWidth, SquareHeight;
    public Vector3 Offset;

    [NotStored] public Picture maskTexture, targetTexture;
    /// <summary>
    /// Pixels that were clear before any rubbing; they count neither as erased nor as part of the
    /// whole.
    /// </summary>
    [NotStored] public float countOfTargetAlphaPixel;

    public override void Awake()
    {
        targetTexture = (Picture)target.sprite.texture;
        maskTexture = new Picture(targetTexture.width, targetTexture.height);
        Color32[] seen = targetTexture.GetPixels();
        Span<Color32> layer = maskTexture.raw;
        for (int i = 0; i < seen.Length; i++)
        {
            bool clear = IsClear(seen[i]);
            if (clear) countOfTargetAlphaPixel++;
            layer[i] = new Color(1, 1, 1, clear ? 0 : 1);
        }
        maskTexture.Apply();
        // The pivot has to be the middle, since OnMouseDrag takes half the size off the mask's
        // position to find its lower left corner.
        mask.sprite = new Sprite(maskTexture, new Rect(0, 0, maskTexture.width, maskTexture.height), new Vector2(0.5f, 0.5f));
    }

    /// <summary>
    /// The limit is 12.75, so alpha 12 is clear and 13 is still seen.
    /// </summary>
    internal static bool IsClear(Color32 pixel) => pixel.a <= 0.05f * 255;

    public override void OnMouseDrag()
    {
        Vector3 brush = OnReference(transform.position + Offset), middle = OnReference(mask.transform.position), scale = mask.transform.parent.localScale;
        // With the middle at 375, a width of 200 and scale 1, the left edge is at 275, and a brush
        // at 300 stands in column 25.
        int column = (int)MathF.Floor((brush.x - (middle.x - scale.x * maskTexture.width / 2)) / scale.x);
        int row = (int)MathF.Floor((brush.y - (middle.y - scale.y * maskTexture.height / 2)) / scale.y);
        int right = (int)MathF.Floor(isSquare ? SquareWidth : width), up = (int)MathF.Floor(isSquare ? SquareHeight : width);
        for (int x = Math.Max(0, column - right); x <= column + right; x++)
            for (int y = Math.Max(0, row - up); y < row + up; y++)
                if (isSquare || (column - x) * (column - x) + (row - y) * (row - y) <= right * right) maskTexture.SetPixel(x, y, new Color(1, 1, 1, 0));
        maskTexture.Apply();
    }

    /// <summary>
    /// On a screen 1500 pixels wide, an x of 600 becomes 300.
    /// </summary>
    static Vector3 OnReference(Vector3 world)
    {
        Vector3 at = Utilities.WorldToScreenPos(null, world);
        return new Vector3(at.x * ReferenceWidth / Screen.width, at.y * ReferenceHeight / Screen.height);
    }

    public override void OnMouseUp()
    {
        // Of 10000 pixels with 2000 clear from the start, 8000 count, and 7600 of them must go.
        float erased = -countOfTargetAlphaPixel, all = maskTexture.width * maskTexture.height - countOfTargetAlphaPixel;
        foreach (Color32 pixel in maskTexture.raw)
            if (IsClear(pixel)) erased++;
        // A picture that was wholly clear leaves nothing to count; the first test keeps it from a
        // division by zero.
        if (all > 0 && erased / all >= 0.95f) WinBack?.Invoke();
    }

    public static float Remap(float src, float from1, float to1, float from2, float to2) => Utilities.Remap(src, from1, to1, from2, to2);
}
