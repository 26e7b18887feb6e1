/*
 * Stacks a box in the world, a pane on a camera canvas and a pane on the screen canvas, and puts a
 * Teller on each. A Teller turns the pointer messages of its object into lines, and Write keeps
 * the latest of them in a queue and on the card, so their order can be read there. Two toggles
 * open the way to what lies below, and a slider sets the width of a sample text.
 */
namespace Gallery;

/// <summary>
/// A panel over the screen, a canvas before the camera and a box in the world lie over one another, and each writes down
/// what the pointer does on it. Switches take the upper ones out of the way; the slider narrows the text.
/// </summary>
public sealed class PointerOrder : Demo
{
    /// <summary>Writes into the journal what happens on its object.</summary>
    public sealed class Teller : Component
    {
        public PointerOrder journal;
        public override void OnMouseDown() => journal.Write(name + ": OnMouseDown");
        public override void OnPointerDown(PointerEvent e) => journal.Write(name + ": down 按下");
        public override void OnPointerClick(PointerEvent e) => journal.Write(name + ": click 点击 " + e.clickCount);
    }

    const int Lines = 8;

    readonly Queue<string> lines = new();
    Label written;

    public IReadOnlyCollection<string> journal => lines;

    public override void Start()
    {
        // Made without a camera, the sheet creates one, which FindObject then finds; so the sheet
        // comes first.
        var sheet = new Sheet();
        Camera camera = FindObject<Camera>();
        camera.tag = "MainCamera";
        // Lets the event system hit colliders, so that the box can take part beside the canvases.
        camera.gameObject.AddComponent<ColliderRaycaster>();
        camera.transform.position = new Vector3(0, 0, -12);
        camera.fieldOfView = 40;

        var box = new GameObject("Box 方块", typeof(MeshRenderer), typeof(BoxCollider));
        box.GetComponent<MeshRenderer>().sharedMesh = Shapes.Get(ShapeKind.RoundedBox);
        box.GetComponent<MeshRenderer>().sharedMaterial = new Material("Lit") { color = Palette.Get("orange") };
        box.transform.localScale = new Vector3(4, 4, 4);
        box.transform.SetPose(new Vector3(0, -0.6f, 6), Rotation.Euler(-20, 30, 0));

        // A distance of 5 from the camera at z -12 puts this canvas at -7, in front of the box
        // around 6.
        var before = new GameObject("Camera canvas", typeof(Canvas), typeof(CanvasRaycaster)).GetComponent<Canvas>();
        (before.mode, before.worldCamera, before.planeDistance) = (CanvasMode.Camera, camera, 5);
        Image middle = Pane(sheet, before, "Canvas 画布", "sky", 110, -170, 520, 360, -1), top = Pane(sheet, sheet.canvas, "Panel 面板", "violet", -110, 10, 520, 360, 1);
        var group = top.gameObject.AddComponent<CanvasGroup>();
        foreach (GameObject one in new[] { box, middle.gameObject, top.gameObject })
            one.AddComponent<Teller>().journal = this;

        Image card = sheet.Card(sheet.canvas, 0, 650, 980, 440);
        written = Sheet.Text(card, "Click where the three lie over one another. 点击重叠处。", 34, "ink", 0, 0, 900, 370, Alignment.UpperLeft);
        // The toggles are already on when the listeners are added, so these run only on later
        // changes. A panel that does not block stays in view, while the other pane is switched off
        // altogether.
        Switch(sheet, "Panel blocks 面板阻挡", -250).onValueChanged.AddListener(on => group.blocksRaycasts = on);
        Switch(sheet, "Canvas shown 显示画布", 250).onValueChanged.AddListener(on => middle.gameObject.SetActive(on));

        Label text = Sheet.Text(sheet.canvas, "These words 中文和拉丁文字 wrap at blanks, but Kate\u00a0Miller stays together 在同一行。", 34, "ink", 0, -800, 960, 170, Alignment.UpperCenter);
        Slider width = sheet.Slider(sheet.canvas, "pink", 0, -670, 860);
        (width.minValue, width.maxValue, width.value) = (300, 960, 960);
        // The value is the width itself. The listener can come after the first value, since the
        // text was made 960 wide.
        width.onValueChanged.AddListener(value => text.rectangle.SetSize(0, value));
    }

    /// <summary>
    /// nameAbove is 1 for a name near the top and -1 for one near the bottom: a height of 360 puts
    /// it 130 from the middle.
    /// </summary>
    static Image Pane(Sheet sheet, Canvas canvas, string name, string color, float x, float y, float width, float height, int nameAbove)
    {
        Image pane = sheet.Picture(canvas, "panel-large", color, x, y, width, height);
        pane.color = new Color(pane.color.r, pane.color.g, pane.color.b, 0.75f);
        // Picture named the object after its sprite; this is the name that a Teller writes.
        pane.gameObject.name = name;
        Sheet.Text(pane, name, 36, "white", 0, nameAbove * (height / 2 - 50), width - 60, 50).style = FontStyle.Bold;
        return pane;
    }

    static Toggle Switch(Sheet sheet, string text, float x)
    {
        Image box = sheet.Picture(sheet.canvas, "panel-small", "white", x - 190, -570, 64, 64);
        Toggle toggle = box.gameObject.AddComponent<Toggle>();
        toggle.mark = sheet.Picture(box, "tick", "green", 0, 0, 48, 48);
        toggle.mark.raycastTarget = false;
        toggle.isOn = true;
        Sheet.Text(box, text, 32, "ink", 230, 0, 370, 60, Alignment.MiddleLeft);
        return toggle;
    }

    void Write(string line)
    {
        lines.Enqueue(line);
        // One line comes in per call, so taking one out is enough to hold the queue at eight.
        if (lines.Count > Lines) lines.Dequeue();
        written.text = string.Join("\n", lines);
    }
}
