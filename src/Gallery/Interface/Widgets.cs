/*
 * Builds a title and six cards, and one method per card fills it with widgets through the shared
 * sheet. Fills stores the ring, heart and bar in fields, and the first slider in Sliders writes
 * its value to them, so Fills has to run before Sliders. The buttons and the tiles of the list
 * raise one common count, clicks.
 */
namespace Gallery;

/// <summary>Every widget on one screen. The first slider drives the bars and rings.</summary>
public sealed partial class Widgets : Demo
{
    Sheet sheet;
    Image ring, bar, heart;

    public int clicks { get; private set; }

    public override void Start()
    {
        sheet = new Sheet();
        Image sky = sheet.Picture(sheet.canvas, "gradient", "sky-light", 0, 0, 0, 0);
        sky.rectangle.Stretch();
        sky.raycastTarget = false;
        Label title = Sheet.Text(sheet.canvas, "Widgets 控件一览", 60, "ink", 0, 890, 980, 80);
        title.style = FontStyle.Bold;
        Buttons(sheet.Card(sheet.canvas, 0, 665, 980, 340));
        Switches(sheet.Card(sheet.canvas, -255, 315, 470, 300));
        Fills(sheet.Card(sheet.canvas, 255, 315, 470, 300));
        Sliders(sheet.Card(sheet.canvas, 0, 55, 980, 160));
        Fields(sheet.Card(sheet.canvas, 0, -125, 980, 140));
        List(sheet.Card(sheet.canvas, 0, -570, 980, 690));
    }

    void Buttons(Image card)
    {
        (string color, string icon, string text)[] big = [("green", "play", "Play"), ("orange", "restart", "再来一次"), ("sky", "lock", "Locked")];
        for (int i = 0; i < big.Length; i++)
        {
            Button button = sheet.Button(card, big[i].color, big[i].icon, big[i].text, (i - 1) * 306, 70, 290, 120);
            button.onClick.AddListener(() => clicks++);
            // The locked button has the listener too, but raises no click while it is not
            // interactable.
            button.interactable = big[i].icon != "lock";
        }
        string[] icons = ["home", "gear", "sound", "music", "question", "close"];
        for (int i = 0; i < icons.Length; i++)
        {
            // Takes hues 0, 2, 4 and on to 10, so the palette needs at least eleven.
            Image round = sheet.Picture(card, "circle", Palette.hues[i * 2], (i - 2.5f) * 145, -85, 104, 104);
            sheet.Picture(round, icons[i], "white", 0, 0, 64, 64).raycastTarget = false;
            round.gameObject.AddComponent<Button>().onClick.AddListener(() => clicks++);
        }
    }

    void Switches(Image card)
    {
        for (int i = 0; i < 3; i++)
        {
            Image off = sheet.Picture(card, "pill", "grey", (i - 1) * 140, 80, 116, 64);
            sheet.Picture(off, "circle", "white", -26, 0, 52, 52).raycastTarget = false;
            // The green pill covers the grey one that holds the toggle, so its group must let the
            // pointer through. The toggle has no mark here; the group's alpha shows the state.
            Image on = sheet.Picture(off, "pill", "green", 0, 0, 116, 64);
            sheet.Picture(on, "circle", "white", 26, 0, 52, 52).raycastTarget = false;
            Toggle toggle = off.gameObject.AddComponent<Toggle>();
            // The mark holds a knob of its own, so the whole of it fades.
            var group = on.gameObject.AddComponent<CanvasGroup>();
            group.blocksRaycasts = false;
            group.alpha = 0;
            // The group is declared inside the loop, so each listener fades its own pill.
            toggle.onValueChanged.AddListener(value => Tweens.To(() => group.alpha, alpha => group.alpha = alpha, value ? 1 : 0, 0.12f));
            // Set after the listener is added, so the first and third fade in at the start, while
            // the second stays off at alpha 0.
            toggle.isOn = i != 1;
        }
        var choice = card.gameObject.AddComponent<ToggleGroup>();
        for (int i = 0; i < 3; i++)
        {
            Image rim = sheet.Picture(card, "ring", "slate", (i - 1) * 140, -10, 64, 64);
            // The shared group lets one of the three be chosen at a time.
            MakeToggle(rim, "circle", "sky", 30).group = choice;
            Image box = sheet.Picture(card, "panel-small", "slate", (i - 1) * 140, -95, 64, 64);
            // White 52 in slate 64 leaves a rim of 6. It is made before the tick, which it would
            // otherwise cover.
            sheet.Picture(box, "panel-small", "white", 0, 0, 52, 52).raycastTarget = false;
            MakeToggle(box, "tick", "green", 48).isOn = i > 0;
        }
    }

    Toggle MakeToggle(Image face, string mark, string color, float size)
    {
        Toggle toggle = face.gameObject.AddComponent<Toggle>();
        toggle.mark = sheet.Picture(face, mark, color, 0, 0, size, size);
        toggle.mark.raycastTarget = false;
        return toggle;
    }

    void Fills(Image card)
    {
        // The grey ring lies under the orange one at the same place, so the part not yet filled
        // stays visible.
        sheet.Picture(card, "ring", "grey", -120, 30, 170, 170);
        ring = Filled(sheet.Picture(card, "ring", "orange", -120, 30, 170, 170), Image.FillMethod.Radial360, 2);
        Image shade = sheet.Picture(card, "heart", "grey", 110, 30, 170, 170);
        shade.color = new Color(0.3f, 0.3f, 0.35f, 0.25f);
        heart = Filled(sheet.Picture(card, "heart", "white", 110, 30, 170, 170), Image.FillMethod.Vertical, 0);

        // A mask with round ends over moving stripes.
        Image trough = sheet.Picture(card, "panel", "grey", 0, -105, 400, 40);
        trough.gameObject.AddComponent<Mask>();
        bar = sheet.Picture(trough, "stripes", "violet", 0, 0, 0, 0);
        // Tiling repeats the stripes at their own size, so they are cut off and not squeezed when
        // the slider narrows the bar.
        bar.type = Image.Type.Tiled;
        bar.rectangle.Stretch();
    }

    static Image Filled(Image image, Image.FillMethod method, int origin)
    {
        image.type = Image.Type.Filled;
        image.fillMethod = method;
        image.fillOrigin = origin;
        return image;
    }

    void Sliders(Image card)
    {
        Slider main = sheet.Slider(card, "sky", 0, 34, 860);
        main.onValueChanged.AddListener(value =>
        {
            ring.fillAmount = heart.fillAmount = value;
            // Moving the right anchor shortens the bar from the right: 0.7 leaves 280 of the
            // trough's 400 units.
            bar.rectangle.anchorMax = new Vector2(value, 1);
        });
        // Set after the listener is added, so that the fills take the starting value.
        main.value = 0.7f;
        // The maximum is assigned before the value, which would otherwise be held to the default
        // top of 1. Two of five steps fill 40 percent, counted from the right.
        Slider steps = sheet.Slider(card, "pink", 0, -38, 860);
        (steps.direction, steps.maxValue, steps.wholeNumbers, steps.value) = (Direction.RightToLeft, 5, true, 2);
    }

    void Fields(Image card)
    {
        Image face = sheet.Picture(card, "panel", "cream", -190, 0, 520, 84);
        InputField field = face.gameObject.AddComponent<InputField>();
        // Hint and typed text share one place, as the hint shows only while the field is empty.
        field.placeholder = Sheet.Text(face, "Your name 你的名字", 34, "grey", 0, 0, 470, 60, Alignment.MiddleLeft);
        field.label = Sheet.Text(face, "", 34, "ink", 0, 0, 470, 60, Alignment.MiddleLeft);

        sheet.Choice(card, 265, 370, false, "Easy 简单", "Normal 普通", "Hard 困难");
    }

    void List(Image card)
    {
        Rectangle window = Sheet.Place(card, "window", -20, 0, 880, 640);
        window.gameObject.AddComponent<RectangleMask>();
        // A clear image still catches the pointer, so a drag that starts between the tiles scrolls
        // as well.
        Image ground = window.gameObject.AddComponent<Image>();
        ground.color = Color.clear;
        var grid = Sheet.Place(window, "content", 0, 0, 880, 0).gameObject.AddComponent<GridLayout>();
        // Anchored and pivoted at the top edge, the content starts at the window's top and grows
        // downwards.
        grid.rectangle.anchorMin = grid.rectangle.anchorMax = grid.rectangle.pivot = new Vector2(0.5f, 1);
        grid.rectangle.anchoredPosition = Vector2.zero;
        (grid.cellSize, grid.spacing, grid.padding) = (new Vector2(200, 200), new Vector2(20, 20), new Padding(10, 10, 10, 10));
        (grid.constraint, grid.constraintCount) = (GridLayout.Constraint.FixedColumnCount, 4);
        // The fitter replaces the height of 0: 32 tiles in 4 columns make 8 rows, and 8 * 200 + 7
        // * 20 + 2 * 10 = 1760 units pass behind a window of 640.
        grid.gameObject.AddComponent<SizeFitter>().height = SizeFitter.Fit.Preferred;
        string[] things = ["star", "coin", "gem", "key", "clock", "bolt", "drop", "flame", "shield", "sword"];
        for (int i = 0; i < 32; i++)
        {
            Image tile = sheet.Picture(grid, "panel", Palette.hues[i % 11] + "-light", 0, 0, 200, 200);
            // Ten icons against eleven hues run out of step, so no pairing of the two comes twice
            // in 32 tiles.
            sheet.Picture(tile, things[i % things.Length], "white", 0, 0, 120, 120).raycastTarget = false;
            tile.gameObject.AddComponent<Button>().onClick.AddListener(() => clicks++);
        }

        ScrollView view = window.gameObject.AddComponent<ScrollView>();
        view.horizontal = false;
        view.content = grid.rectangle;
        Image trough = sheet.Picture(card, "panel-small", "grey", 450, 0, 20, 620);
        Scrollbar scrollbar = trough.gameObject.AddComponent<Scrollbar>();
        scrollbar.direction = Direction.BottomToTop;
        Image handle = sheet.Picture(trough, "panel-small", "slate", 0, 0, 20, 100);
        // The scrollbar sets the handle's anchors by the scroll position, so no size is added to
        // them.
        handle.rectangle.sizeDelta = Vector2.zero;
        scrollbar.handle = handle.rectangle;
        scrollbar.targetGraphic = handle;
        view.verticalScrollbar = scrollbar;
    }
}
