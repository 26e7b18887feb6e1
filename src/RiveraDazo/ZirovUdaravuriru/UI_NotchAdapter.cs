/*
 * Sets the canvas scaler in Start, then shifts the listed elements once, in the first Update.
 * Later updates return at once, so elements added to the lists after that stay where they are.
 */
namespace ZirovUdaravuriru;

/// <summary>Moves what stands at the edges inward on very long screens.</summary>
public class UI_NotchAdapter : Component
{
    const float Long = 2, Inset = 60;

    Vector2 notchFitOffset;
    bool isInitialized;
    public List<Rectangle> downElements = new(), upElements = new();

    public override void Start()
    {
        var scaler = GetComponent<CanvasScaler>();
        (scaler.referenceSize, scaler.mode, scaler.match) = (new Vector2(720, 1560), CanvasScaler.Mode.Match, 1);
    }

    public override void Update()
    {
        if (isInitialized) return;
        isInitialized = true;
        // 720 by 1560 gives 2.17 and an inset of 60; 1080 by 1920 gives 1.78, and the offset stays
        // zero.
        float ratio = (float)Screen.height / Screen.width;
        if (ratio > Long) notchFitOffset = new Vector2(0, Inset);
        Log.Info("Screen ratio " + ratio + ", offset " + notchFitOffset);
        foreach (Rectangle element in downElements) element.anchoredPosition += notchFitOffset;
        foreach (Rectangle element in upElements) element.anchoredPosition -= notchFitOffset;
    }
}
