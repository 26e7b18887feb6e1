namespace CrazyEraser;

/// <summary>A picture that becomes transparent under the finger. What one stroke does not finish comes back.</summary>
public class Erase : Component
{
    const float Recount = 0.2f;

    /// <summary>In pixels of the picture.</summary>
    public int brushRadius = 20;

    /// <summary>The share of the pixels that one stroke must take.</summary>
    public float finishPercent = 0.4f;
    [NotStored] public bool isFinish;
    RawImage eraseImage;
    Picture eraseTexture, resetTexture;
    int textureWidth, textureHeight;
    float eraseLength, xrate, yrate;
    public Camera mainCamera;
    UITip uiTip;
    VirtoryFlag virtoryFlag;
    public GameObject eraserImg;
    bool flag;
    [NotStored] public float tempPercent;

    public override void Awake()
    {
        eraseImage = GetComponent<RawImage>();
        uiTip = FindObject<UITip>();
        virtoryFlag = FindObject<VirtoryFlag>();
        Log.Info("CrazyEraser Awake" + mainCamera.name);
    }

    public override void Start()
    {
        Log.Info("CrazyEraser Start==");
        resetTexture = (Picture)eraseImage.texture;
        (textureWidth, textureHeight) = (resetTexture.width, resetTexture.height);
        eraseTexture = new Picture(textureWidth, textureHeight);
        Rect place = ((Rectangle)transform).rect;
        (xrate, yrate) = (textureWidth / place.width, textureHeight / place.height);
        Init();
    }

    public void Init()
    {
        isFinish = false;
        eraseLength = 0;
        eraseTexture.SetPixels(resetTexture.GetPixels());
        eraseTexture.Apply();
        eraseImage.texture = eraseTexture;
    }

    internal void Restore()
    {
        Init();
        tempPercent = 0;
    }

    public override void Update()
    {
        ErasePoint(Input.mousePosition);
        if (Input.GetMouseButtonDown(0))
        {
            flag = true;
            eraserImg.SetActive(true);
            if (uiTip != null) uiTip.Guide(false);
        }
        if (!Input.GetMouseButtonUp(0)) return;
        flag = false;
        eraserImg.SetActive(false);
        if (tempPercent >= finishPercent)
        {
            isFinish = true;
            virtoryFlag.winFlag();
            return;
        }
        Init();
        // Until then the others see what this stroke took.
        CallLater(nameof(RefreshErasePercent), Recount);
    }

    public void RefreshErasePercent() { if (!isFinish) tempPercent = eraseLength / (textureWidth * textureHeight); }

    public void ErasePoint(Vector2 screenPos)
    {
        if (!flag) return;
        Vector3 local = transform.InverseTransformPoint(mainCamera.ScreenToWorldPoint(new Vector3(screenPos.x, screenPos.y, 0)));
        int px = (int)(local.x * xrate) + textureWidth / 2, py = (int)(local.y * yrate) + textureHeight / 2;
        if (px < 0 || py < 0 || px >= textureWidth || py >= textureHeight) return;
        Span<Color32> pixels = eraseTexture.raw;
        for (int y = Math.Max(0, py - brushRadius); y <= Math.Min(textureHeight - 1, py + brushRadius); y++)
            for (int x = Math.Max(0, px - brushRadius); x <= Math.Min(textureWidth - 1, px + brushRadius); x++)
            {
                ref Color32 pixel = ref pixels[y * textureWidth + x];
                if (pixel.a == 0 || (x - px) * (x - px) + (y - py) * (y - py) > brushRadius * brushRadius) continue;
                pixel.a = 0;
                eraseLength++;
            }
        eraseTexture.Apply();
        RefreshErasePercent();
    }

    public override void OnDestroy()
    {
        if (eraseImage != null) eraseImage.texture = null;
        if (eraseTexture != null) Destroy(eraseTexture);
    }
}
