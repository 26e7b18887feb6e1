/*
 * Lays four bars around the field to hide what the camera sees past the view's width and height.
 * Start subscribes to size changes and scene loads and lays the bars out once; each later event
 * does it again through Refresh. OnDestroy takes both subscriptions back.
 */
namespace vuskPimzoZadiEnter;

/// <summary>Bars over what the screen shows beyond the field.</summary>
public class Cover : Component
{
    const float Least = 0.0001f;

    /// <summary>One metre wide and high each.</summary>
    public Transform left, right, above, below;

    public override void Start()
    {
        UICamera.instance.onScreenSizeChanged += Refresh;
        Scenes.sceneLoaded += Loaded;
        Refresh();
    }

    public override void OnDestroy()
    {
        Scenes.sceneLoaded -= Loaded;
        if (UICamera.instance != null) UICamera.instance.onScreenSizeChanged -= Refresh;
    }

    void Loaded(Scene scene, SceneMode mode) => Refresh();

    void Refresh()
    {
        UICamera view = UICamera.instance;
        // All extents here are halves, measured from the centre, as orthographicSize is.
        float high = view.cam.orthographicSize, wide = view.landscape ? high * view.aspect : high / view.aspect;
        float beside = wide - view.width, over = high - view.height;
        // The centre lies half the excess past the edge: with a width of 4 and wide 5, the bar is
        // 1 wide at x = -4.5 and covers -5 to -4.
        Show(left, beside, new Vector3(-view.width - beside / 2, 0, 0), new Vector3(beside, 2 * high, 1));
        Show(right, beside, new Vector3(view.width + beside / 2, 0, 0), new Vector3(beside, 2 * high, 1));
        Show(above, over, new Vector3(0, view.height + over / 2, 0), new Vector3(2 * wide, over, 1));
        Show(below, over, new Vector3(0, -view.height - over / 2, 0), new Vector3(2 * wide, over, 1));
    }

    static void Show(Transform bar, float excess, Vector3 place, Vector3 size)
    {
        if (bar == null) return;
        // Without excess the size would be zero or negative, so the bar is switched off.
        bar.gameObject.SetActive(excess > Least);
        (bar.localPosition, bar.localScale) = (place, size);
    }
}
