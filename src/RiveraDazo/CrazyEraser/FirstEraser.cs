namespace CrazyEraser;

/// <summary>A cover that one stroke must rub away before the riddle itself shows.</summary>
public class FirstEraser : Component
{
    public GameObject eraserImg;
    public int brushRadius = 20;
    public float finishPercent = 0.4f, drawOffset = 10;
    public Camera mainCamera;
    public GameObject second, background;
    bool isFinish;
    RawImage eraseImage;
    Picture eraseTexture, resetTexture;
    int textureWidth, textureHeight;
    float eraseLength, xrate, yrate, tempPercent;
    Vector2 tempLastPoint;

    public override void Awake() => eraseImage = GetComponent<RawImage>();
    public override void Start() => Init();

    public void Init()
    {
        isFinish = false;
        eraseLength = 0;
        resetTexture = (Picture)eraseImage.texture;
        (textureWidth, textureHeight) = (resetTexture.width, resetTexture.height);
        eraseTexture = new Picture(textureWidth, textureHeight);
        eraseTexture.SetPixels(resetTexture.GetPixels());
        eraseTexture.Apply();
        eraseImage.texture = eraseTexture;
        Rect place = ((Rectangle)transform).rect;
        (xrate, yrate) = (textureWidth / place.width, textureHeight / place.height);
    }

    public override void OnPointerDown(PointerEvent e)
    {
        if (isFinish) return;
        eraserImg.SetActive(true);
        tempLastPoint = e.position;
        ErasePoint(e.position);
    }

    public override void OnDrag(PointerEvent e)
    {
        if (isFinish || (e.position - tempLastPoint).sqrMagnitude < drawOffset * drawOffset) return;
        ErasePoint(e.position);
        tempLastPoint = e.position;
    }

    public override void OnPointerUp(PointerEvent e)
    {
        if (isFinish) return;
        ErasePoint(e.position);
        eraserImg.SetActive(false);
        if (tempPercent >= finishPercent)
        {
            isFinish = true;
            eraseImage.enabled = false;
            gameObject.SetActive(false);
            second.SetActive(true);
            background.SetActive(false);
            return;
        }
        Destroy(eraseTexture);
        eraseImage.texture = resetTexture;
        Init();
    }

    public void ErasePoint(Vector2 screenPos)
    {
        Vector3 local = transform.InverseTransformPoint(mainCamera.ScreenToWorldPoint(new Vector3(screenPos.x, screenPos.y, 0)));
        int px = (int)(local.x * xrate) + textureWidth / 2, py = (int)(local.y * yrate) + textureHeight / 2;
        if (px < 0 || py < 0 || px >= textureWidth || py >= textureHeight) return;
        int across = (int)(MathF.Min(xrate, yrate) * brushRadius);
        Span<Color32> pixels = eraseTexture.raw;
        for (int i = -across; i <= across; i++)
            for (int j = -brushRadius; j <= brushRadius; j++)
            {
                int x = px + i, y = py + j;
                if (x < 0 || y < 0 || x >= textureWidth || y >= textureHeight || i * i + j * j > brushRadius * brushRadius || pixels[y * textureWidth + x].a == 0) continue;
                pixels[y * textureWidth + x].a = 0;
                eraseLength++;
            }
        eraseTexture.Apply();
        RefreshErasePercent();
    }

    public void RefreshErasePercent() { if (!isFinish) tempPercent = eraseLength / (textureWidth * textureHeight); }
}
