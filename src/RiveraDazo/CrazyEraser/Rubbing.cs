/*
 * Rubs holes into a working copy of a picture and keeps the share taken in tempPercent. Start must
 * run first: it holds on to the source texture, makes the copy and fills it through Init.
 * ErasePoint then clears pixels and updates the share, while the derived classes decide when a
 * stroke begins and ends and compare the share with finishPercent.
 */
namespace CrazyEraser;

/// <summary>A picture that becomes transparent under the finger, and counts how much of it is gone.</summary>
public abstract class Rubbing : Component
{
    /// <summary>In pixels of the picture.</summary>
    public int brushRadius = 20;

    /// <summary>The share of the pixels that one stroke must take.</summary>
    public float finishPercent = 0.4f;
    public Camera mainCamera;
    public GameObject eraserImg;
    [NotStored] public bool isFinish;
    [NotStored] public float tempPercent;

    /// <summary>What the stroke took, in pixels.</summary>
    internal float Taken => tempPercent * textureWidth * textureHeight;

    protected RawImage eraseImage;
    Picture eraseTexture, resetTexture;
    int textureWidth, textureHeight;
    float eraseLength;
    protected float xrate, yrate;

    /// <summary>How far the brush reaches to the sides.</summary>
    protected virtual int across => brushRadius;

    public override void Awake() => eraseImage = GetComponent<RawImage>();

    public override void Start()
    {
        resetTexture = (Picture)eraseImage.texture;
        (textureWidth, textureHeight) = (resetTexture.width, resetTexture.height);
        eraseTexture = new Picture(textureWidth, textureHeight);
        // Pixels per local unit, which turn a place on the object into one on the picture.
        Rect place = ((Rectangle)transform).rect;
        (xrate, yrate) = (textureWidth / place.width, textureHeight / place.height);
        Init();
    }

    /// <summary>Makes the picture whole again.</summary>
    public void Init()
    {
        // tempPercent keeps its old value until RefreshErasePercent runs or a caller sets it.
        isFinish = false;
        eraseLength = 0;
        eraseTexture.SetPixels(resetTexture.GetPixels());
        eraseTexture.Apply();
        eraseImage.texture = eraseTexture;
    }

    public virtual void ErasePoint(Vector2 screenPos)
    {
        Vector3 local = transform.InverseTransformPoint(mainCamera.ScreenToWorldPoint(new Vector3(screenPos.x, screenPos.y, 0)));
        // Takes the local origin as the picture's middle: 400 pixels on a width of 200 give a rate
        // of 2, so -50 becomes -100 + 200 = 100.
        int px = (int)(local.x * xrate) + textureWidth / 2, py = (int)(local.y * yrate) + textureHeight / 2;
        if (px < 0 || py < 0 || px >= textureWidth || py >= textureHeight) return;
        int reach = across;
        Span<Color32> pixels = eraseTexture.raw;
        for (int y = Math.Max(0, py - brushRadius); y <= Math.Min(textureHeight - 1, py + brushRadius); y++)
            for (int x = Math.Max(0, px - reach); x <= Math.Min(textureWidth - 1, px + reach); x++)
            {
                ref Color32 pixel = ref pixels[y * textureWidth + x];
                // Skipping clear pixels counts each one once per stroke, however often the finger
                // passes.
                if (pixel.a == 0 || (x - px) * (x - px) + (y - py) * (y - py) > brushRadius * brushRadius) continue;
                pixel.a = 0;
                eraseLength++;
            }
        eraseTexture.Apply();
        RefreshErasePercent();
    }

    public void RefreshErasePercent()
    {
        if (isFinish) return;
        // Pixels that were transparent from the start are part of the total but can't be taken. On
        // 200 x 100, 8000 taken make 0.4.
        tempPercent = eraseLength / (textureWidth * textureHeight);
        Log.Info("擦除百分比 : " + tempPercent);
    }

    public override void OnDestroy()
    {
        if (eraseImage != null) eraseImage.texture = null;
        // Only the copy made in Start; the source texture is left alone.
        if (eraseTexture != null) Destroy(eraseTexture);
    }
}
