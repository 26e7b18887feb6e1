/*
 * Lays out one column of text samples from top to bottom. Start creates the canvas and a paper
 * behind it all, then calls Write for each sample and adds effects to what it returns. Write works
 * out a height and leaves the placing to Add, which moves top down for the next item. The order of
 * the calls is therefore the order on the page.
 */
namespace Gallery;

/// <summary>A page of mixed Chinese and Latin text at the sizes that widgets use, the smallest first, with marks and effects.</summary>
public sealed class TextPage : Demo
{
    const string Words = "每天都有新的冒险。Every day has a new adventure: pick a game, 收集金币 (coins), and beat level 12! 小船、汽车和火箭都在等你。";

    float top = -40;
    Canvas canvas;

    public override void Start()
    {
        canvas = new GameObject("page", typeof(Canvas)).GetComponent<Canvas>();
        Image paper = Add<Image>(0);
        // Undoes the strip layout that Add gives: anchors in opposite corners and no extra size
        // make the paper fill the canvas.
        paper.rectangle.anchorMin = Vector2.zero;
        paper.rectangle.anchorMax = Vector2.one;
        paper.rectangle.sizeDelta = paper.rectangle.anchoredPosition = Vector2.zero;
        paper.color = new Color(1, 0.98f, 0.93f);
        // Add has moved top on to -60 for the paper, which takes no room in the column.
        top = -40;

        foreach (int size in new[] { 20, 24, 28, 36, 48 }) Write<Label>(size, size + ": " + Words, 5);
        Write<Label>(36, "<b>Bold 粗体</b>, <i>italic 斜体</i>, <color=#d04040>red 红色</color>, <size=56>large 大</size> and <size=20>small 小</size>", 2);
        Label shadow = Write<Label>(56, "Shadow 阴影", 1.2f);
        shadow.gameObject.AddComponent<Shadow>().distance = new Vector2(3, -3);
        Label outline = Write<Label>(56, "Outline 描边", 1.2f);
        // Replaces the dark colour from Write; on the pale paper the white letters stand out by
        // their outline.
        outline.color = Color.white;
        var edge = outline.gameObject.AddComponent<Outline>();
        edge.color = new Color(0.2f, 0.3f, 0.6f);
        edge.distance = new Vector2(2, 2);
        RichLabel rich = Write<RichLabel>(88, "+1250 暴击!", 1.2f);
        rich.color = Color.white;
        rich.cornerColors = true;
        rich.SetCornerColors(new Color(1, 0.95f, 0.4f), new Color(1, 0.95f, 0.4f), new Color(1, 0.5f, 0.1f), new Color(1, 0.5f, 0.1f));
        rich.outlineColor = new Color(0.45f, 0.1f, 0.05f);
        rich.outlineWidth = 0.4f;
    }

    T Add<T>(float height) where T : Graphic
    {
        var made = new GameObject(typeof(T).Name, typeof(T)).GetComponent<T>();
        made.transform.SetParent(canvas.transform, false);
        Rectangle place = made.rectangle;
        place.anchorMin = new Vector2(0, 1);
        // Stretched along the top edge, so the width of -80 means 80 less than the canvas, 40 on
        // either side, and the height is taken as given.
        place.anchorMax = Vector2.one;
        place.pivot = new Vector2(0.5f, 1);
        place.anchoredPosition = new Vector2(0, top);
        place.sizeDelta = new Vector2(-80, height);
        top -= height + 20;
        return made;
    }

    T Write<T>(float size, string text, float lines) where T : Label
    {
        // Room for the given number of lines at 1.2 times the font size; the text is not measured.
        // Size 20 with 5 lines takes 120, and with the gap of 20 top goes from -40 to -180.
        T label = Add<T>(size * 1.2f * lines);
        label.fontSize = size;
        label.text = text;
        label.color = new Color(0.2f, 0.2f, 0.25f);
        return label;
    }
}
