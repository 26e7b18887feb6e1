namespace vuskPimzoDTZEnter;

/// <summary>Stays over a point of the field.</summary>
public class FloatingText : Component
{
    public Label floatingText;
    public int defaultFontSize = 18;

    /// <summary>In the world.</summary>
    [NotStored] public Vector2 currentPos;

    public void SetText(string text, Color color, Vector2 worldPos, int fontSize = -1)
    {
        (floatingText.text, floatingText.color, currentPos) = (text, color, worldPos);
        floatingText.fontSize = fontSize == -1 ? defaultFontSize : fontSize;
        Follow();
    }

    public override void Update() => Follow();

    void Follow() => transform.position = Camera.main.WorldToScreenPoint(currentPos);
}
