using System.Collections;

namespace PimzoParkInc;

/// <summary>Fits the interface to the screen and lets the picture appear.</summary>
public class UIController : Component
{
    const float FadeSeconds = 0.5f;

    public static UIController instance;

    /// <summary>Pixels at the top that the phone keeps for itself; asked once.</summary>
    static float? unsafeTop;
    public static float safeAreaTopOffset => unsafeTop ??= Screen.height - Screen.safeArea.height;

    public Image blackFadePanel;
    public GameObject blackFadeCanvas;
    public GameUIController gameUI;
    public CanvasScaler scaler;
    public Rectangle panel;

    /// <summary>Of the panel, once it has been laid out.</summary>
    public float panelWidth { get; private set; }

    public override void Awake()
    {
        instance = this;
        Vector2 reference = scaler.referenceSize;
        scaler.match = (float)Screen.width / Screen.height > reference.x / reference.y ? 1 : 0;
    }

    public override void Start()
    {
        blackFadeCanvas.SetActive(true);
        blackFadePanel.TweenAlpha(0, FadeSeconds).OnEnd(() => blackFadeCanvas.SetActive(false));
        StartTask(Measure());
    }

    IEnumerator Measure()
    {
        yield return null;
        panelWidth = panel.rect.width;
    }
}
