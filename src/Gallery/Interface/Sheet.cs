/*
 * Builds interface parts in code: Place makes a bare rectangle, Picture and Text put an image or a
 * label on one, and Card, Button, Slider and Choice are composed from these. The constructor
 * prepares the canvas, and a camera and an event system where they are lacking, so parts can be
 * added as soon as it returns. Children made later draw over earlier ones, and the order of calls
 * inside the composed parts relies on that.
 */
namespace Gallery;

/// <summary>Short ways to lay out a screen in code, with the art kit's sprites. Places count from the parent's middle.</summary>
sealed class Sheet
{
    readonly SpriteAtlas sprites = Resources.Load<SpriteAtlas>("gallery/sprites");

    public readonly Canvas canvas;

    /// <param name="camera">Shows what lies behind the sheet. Without one it lies on plain paper.</param>
    public Sheet(Camera camera = null)
    {
        // A camera handed in is left as it is; only a missing one is made and given a background.
        if (camera == null)
        {
            camera = new GameObject("Camera").AddComponent<Camera>();
            camera.clearFlags = CameraClear.Color;
            camera.backgroundColor = Palette.Get("cream");
        }
        canvas = new GameObject("Canvas", typeof(Canvas), typeof(CanvasScaler), typeof(CanvasRaycaster)).GetComponent<Canvas>();
        canvas.GetComponent<CanvasScaler>().mode = CanvasScaler.Mode.Expand;
        if (EventSystem.current == null) new GameObject("Events", typeof(EventSystem));
    }

    /// <summary>
    /// Null when the atlas could not be loaded; the image then has no sprite and Picture skips the
    /// slicing.
    /// </summary>
    public Sprite Sprite(string name) => sprites == null ? null : sprites.GetSprite(name);

    public static Rectangle Place(Component parent, string name, float x, float y, float width, float height)
    {
        var place = (Rectangle)new GameObject(name, typeof(Rectangle)).transform;
        // False keeps the local pose, so the child takes on the scale of its canvas.
        place.SetParent(parent.transform, false);
        place.anchoredPosition = new Vector2(x, y);
        place.sizeDelta = new Vector2(width, height);
        return place;
    }

    /// <summary>A sprite in a colour of the palette; those with borders are sliced.</summary>
    public Image Picture(Component parent, string sprite, string color, float x, float y, float width, float height)
    {
        var image = Place(parent, sprite, x, y, width, height).gameObject.AddComponent<Image>();
        image.sprite = Sprite(sprite);
        image.color = Palette.Get(color);
        if (image.sprite != null && image.sprite.border != Vector4.zero)
        {
            image.type = Image.Type.Sliced;
            // Round ends stay round on flat things.
            float corner = image.sprite.border.x / image.pixelsPerUnit, room = MathF.Min(width, height) / 2;
            // A corner of 24 on a trough 24 high has room for 12, so a multiplier of 2 halves the
            // drawn corner.
            if (corner > room) image.pixelsPerUnitMultiplier = corner / room;
        }
        return image;
    }

    public static Label Text(Component parent, string text, float size, string color, float x, float y, float width, float height, Alignment alignment = Alignment.MiddleCenter)
    {
        var label = Place(parent, "text", x, y, width, height).gameObject.AddComponent<Label>();
        (label.text, label.fontSize, label.color, label.alignment) = (text, size, Palette.Get(color), alignment);
        // Labels lie on buttons and other controls, and would otherwise catch their clicks.
        label.raycastTarget = false;
        return label;
    }

    /// <summary>A white card that lies a little above the ground.</summary>
    public Image Card(Component parent, float x, float y, float width, float height)
    {
        // The shade is made first, so that it lies under the card. Callers get the white card, so
        // their parts hang on that and not on the shade.
        Image shade = Picture(parent, "panel-large", "ink", x, y - 8, width, height);
        shade.color = new Color(shade.color.r, shade.color.g, shade.color.b, 0.1f);
        shade.raycastTarget = false;
        return Picture(parent, "panel-large", "white", x, y, width, height);
    }

    public Button Button(Component parent, string color, string icon, string text, float x, float y, float width, float height)
    {
        Image face = Picture(parent, "button", color, x, y, width, height);
        // The icon is half as high as the button, and the label takes the room beside it: at 290
        // by 120 the icon is 60 wide with its middle at -91, and the label 200 wide with its
        // middle at 27.
        float size = height * 0.5f;
        Picture(face, icon, "white", -width / 2 + size * 0.9f, height * 0.04f, size, size).raycastTarget = false;
        Text(face, text, height * 0.32f, "white", size * 0.45f, height * 0.05f, width - size * 1.5f, height).style = FontStyle.Bold;
        return face.gameObject.AddComponent<Button>();
    }

    public Slider Slider(Component parent, string color, float x, float y, float width)
    {
        Image trough = Picture(parent, "panel-small", "grey", x, y, width, 24);
        var slider = trough.gameObject.AddComponent<Slider>();
        Image fill = Picture(trough, "panel-small", color, 0, 0, 24, 24), knob = Picture(trough, "circle", color, 0, 0, 60, 60);
        Picture(knob, "circle", "white", 0, 0, 40, 40).raycastTarget = false;
        // The slider moves the anchors of the fill, so any size beyond them would reach past the
        // value.
        fill.rectangle.sizeDelta = Vector2.zero;
        slider.fill = fill.rectangle;
        slider.handle = knob.rectangle;
        // Beyond the trough's own height.
        knob.rectangle.sizeDelta = new Vector2(60, 36);
        slider.targetGraphic = knob;
        return slider;
    }

    public Dropdown Choice(Component parent, float x, float width, bool opensUp, params string[] options)
    {
        Image choice = Picture(parent, "panel", "cream", x, 0, width, 84);
        Dropdown dropdown = choice.gameObject.AddComponent<Dropdown>();
        dropdown.captionText = Text(choice, "", 34, "ink", -20, 0, width - 90, 60, Alignment.MiddleLeft);
        Image arrow = Picture(choice, "next", "slate", width / 2 - 40, 0, 44, 44);
        arrow.transform.localEulerAngles = new Vector3(0, 0, opensUp ? 90 : -90);
        arrow.raycastTarget = false;

        // Half the face is 42, so 46 leaves a gap of 4. The pivot lies on the edge next to the
        // face, so the list grows away from it when the fitter replaces the height of 200.
        Image list = Picture(choice, "panel", "white", 0, opensUp ? 46 : -46, width, 200);
        var shade = list.gameObject.AddComponent<Shadow>();
        (shade.color, shade.distance) = (new Color(0.16f, 0.19f, 0.26f, 0.2f), new Vector2(0, -7));
        list.rectangle.pivot = new Vector2(0.5f, opensUp ? 0 : 1);
        var lines = list.gameObject.AddComponent<VerticalLayout>();
        lines.padding = new Padding(8, 8, 8, 8);
        list.gameObject.AddComponent<SizeFitter>().height = SizeFitter.Fit.Preferred;
        // The model line for the options, 16 narrower than the list to fit the padding of 8 on
        // both sides.
        Image line = Picture(lines, "panel-small", "white", 0, 0, width - 16, 72);
        dropdown.item = line.gameObject.AddComponent<Toggle>();
        dropdown.item.colors.highlighted = Palette.Get("sky-light");
        dropdown.item.mark = Picture(line, "tick", "green", width / 2 - 45, 0, 40, 40);
        dropdown.itemText = Text(line, "", 34, "ink", -10, 0, width - 70, 60, Alignment.MiddleLeft);
        dropdown.template = list.rectangle;
        dropdown.options = [.. options.Select(static option => new Dropdown.Option(option))];
        // The template itself stays hidden; the dropdown opens a copy of it.
        list.gameObject.SetActive(false);
        return dropdown;
    }
}
