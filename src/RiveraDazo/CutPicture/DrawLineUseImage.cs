using System.Collections;

namespace CutPicture;

/// <summary>Shows the stroke under the finger: the picture of the image beside it, repeated from where it began. It does not cut.</summary>
public class DrawLineUseImage : Component
{
    public float lineWidth = 22;
    public Color lineColor = Color.red;
    public Camera uiCamera;
    public Canvas uiCanvas;
    public CanvasScaler uiCanvasSacler;
    public GameObject lineObj;
    Vector2 start;

    static SpiltManager manager => SpiltManager.instance;

    // A unit of the canvas is a pixel of the screen.
    public override void Awake() => uiCanvasSacler.referenceSize = new Vector2(Screen.width, Screen.height);

    public override void Start()
    {
        var trigger = gameObject.AddComponent<EventTrigger>();
        void On(Callback kind, Action<Vector2> answer) => trigger.Add(kind, e =>
        {
            // One finger cuts, as for SplitInput.
            if (e is PointerEvent { id: 0 } finger && !manager.guidDlg.activeSelf) answer(finger.position);
        });
        On(Callback.OnPointerDown, Begin);
        On(Callback.OnPointerUp, _ => End());
        On(Callback.OnDrag, Stretch);
    }

    void Begin(Vector2 at)
    {
        start = at;
        if (lineObj != null) Destroy(lineObj);
        lineObj = new GameObject("LineObj", typeof(Image));
        lineObj.SetActive(false);
        var line = (Rectangle)lineObj.transform;
        line.SetParent(transform, false);
        line.pivot = new Vector2(0, 0.5f);
        var image = lineObj.GetComponent<Image>();
        image.sprite = GetComponent<Image>().sprite;
        image.type = Image.Type.Tiled;
        image.color = lineColor;
        image.raycastTarget = false;
        uiCanvas.rectangle.ScreenToLocal(at, uiCamera, out Vector2 place);
        line.localPosition = place;
        line.sizeDelta = Vector2.zero;
        lineObj.SetActive(true);
        manager.PlayEffectAudio("measure");
    }

    void Stretch(Vector2 to)
    {
        lineObj.SetActive(true);
        var line = (Rectangle)lineObj.transform;
        Vector2 way = to - start;
        line.sizeDelta = new Vector2(way.magnitude, lineWidth);
        line.localEulerAngles = new Vector3(0, 0, MathF.Atan2(way.y, way.x) * 180 / MathF.PI);
    }

    void End()
    {
        lineObj.SetActive(false);
        manager.PlayEffectAudio("cut");
    }

    /// <summary>Leaves the line to be seen, or hides it, as the manager says.</summary>
    public IEnumerator ShowLine()
    {
        yield return Wait.Seconds(0.2f);
        lineObj.SetActive(manager.isLineOk);
    }
}
