/*
 * Builds a box in the world and a button on a canvas, and both report through Note, which stamps a
 * line with the frame number and puts it in the list and the log. PressedBox calls Note for what
 * the mouse does to the box; Update adds the first touch and refreshes the label. The list keeps
 * the full record, while the label shows only its end.
 */
namespace Gallery;

/// <summary>A box to press and a button to click. The box shows what the pointer does on it, and every event is written down.</summary>
public sealed class PressAndDrag : Demo
{
    /// <summary>"frame who what", in the order in which it happened.</summary>
    public List<string> events { get; } = new();

    const int ShownEvents = 12;

    Label state;

    public override void Start()
    {
        var camera = new GameObject("camera").AddComponent<Camera>();
        camera.tag = "MainCamera";
        camera.transform.position = new Vector3(0, 0, -9);

        var box = new GameObject("box", typeof(BoxCollider));
        // The MeshRenderer is added only after this component, whose Start colours it, so the
        // order relies on Start running later than AddComponent.
        box.AddComponent<PressedBox>().demo = this;
        var shown = box.AddComponent<MeshRenderer>();
        shown.sharedMesh = Shapes.Get(ShapeKind.RoundedBox);
        shown.sharedMaterial = new Material("Lit");
        box.transform.localScale = Vector3.one * 2.5f;
        box.transform.eulerAngles = new Vector3(15, 25, 0);

        var canvas = new GameObject("screen", typeof(Canvas), typeof(CanvasRaycaster));
        new GameObject("events", typeof(EventSystem));
        var button = new GameObject("button", typeof(Image), typeof(Button));
        button.transform.SetParent(canvas.transform, false);
        var place = (Rectangle)button.transform;
        place.anchorMin = place.anchorMax = new Vector2(0.5f, 0);
        place.anchoredPosition = new Vector2(0, 300);
        place.sizeDelta = new Vector2(400, 140);
        button.GetComponent<Image>().color = new Color(1, 0.75f, 0.25f);
        button.GetComponent<Button>().onClick.AddListener(() => Note("button click"));

        state = new GameObject("state", typeof(Label)).GetComponent<Label>();
        state.transform.SetParent(canvas.transform, false);
        // The label stretches over the button, so it must not catch the pointer.
        state.raycastTarget = false;
        state.color = new Color(0.1f, 0.15f, 0.25f);
        ((Rectangle)state.transform).Stretch(40);
    }

    /// <summary>A touch shows in the log as the mouse button that it also is.</summary>
    public override void Update()
    {
        string touch = Input.touchCount == 0 ? "none" : Input.GetTouch(0).phase + " " + Input.GetTouch(0).position;
        // The text is built before Note runs below, so a new touch line shows on the next frame.
        state.text = "mouse " + Input.mousePosition + (Input.GetMouseButton(0) ? " held" : "") + "\ntouch " + touch + "\n\n" +
            string.Join("\n", events.TakeLast(ShownEvents));
        if (Input.touchCount == 0) return;
        TouchPhase phase = Input.GetTouch(0).phase;
        // Moved and Stationary can last for many frames and would flood the list; the other phases
        // are noted.
        if (phase is not (TouchPhase.Stationary or TouchPhase.Moved)) Note("touch " + phase);
    }

    internal void Note(string what)
    {
        string line = Clock.frameCount + " " + what;
        events.Add(line);
        Log.Info(line);
    }
}
