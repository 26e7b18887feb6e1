namespace DrawPunchEnter;

/// <summary>Writes one of the game's texts on the label beside it.</summary>
public class FixedText : Component
{
    public Words text;

    public override void OnEnable() => GetComponent<Label>().text = DrawPunchEnter.Instance.Text(text);
}
