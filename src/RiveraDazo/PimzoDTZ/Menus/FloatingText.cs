namespace vuskPimzoDTZEnter;

/// <summary>Stays over a point of the field.</summary>
public class FloatingText : Component
{
    public Label floatingText;
    public int defaultFontSize = 18;

    /// <summary>Of the interface, for each point of a font size. (Letters that are scaled up instead would blur.)</summary>
    public float pixelsPerPoint = 1;

    /// <summary>Around bright and dark letters.</summary>
    public Color darkEdge = new(0.16f, 0.14f, 0.25f), brightEdge = new(1, 0.97f, 0.9f);

    /// <summary>Metres: what would lie higher stays below the bars.</summary>
    public float highest = 8.6f;

    /// <summary>In the world.</summary>
    [NotStored] public Vector2 currentPos;

    public void SetText(string text, Color color, Vector2 worldPos, int fontSize = -1)
    {
        (floatingText.text, floatingText.color, currentPos) = (text, color, new Vector2(worldPos.x, MathF.Min(worldPos.y, highest)));
        floatingText.GetComponent<Outline>().color = color.g > 0.5f ? darkEdge : brightEdge;
        floatingText.fontSize = (fontSize == -1 ? defaultFontSize : fontSize) * pixelsPerPoint;
        // Words take longer to read than a number.
        bool isWord = text.Length > 4;
        GetComponent<AutoDestroy>().Init(isWord ? 1.4f : 0.7f);
        GetComponent<ClipPlayer>().speed = isWord ? 0.5f : 1;
        Follow();
    }

    public override void Update() => Follow();

    void Follow() => transform.position = Camera.main.WorldToScreenPoint(currentPos);
}
