namespace Engine;

/// <summary>The colours in which a widget shows its states; the target graphic's own colour is multiplied with them.</summary>
[Serializable]
public class ColorStates
{
    public Color normal = Color.white;
    public Color highlighted = new(0.96f, 0.96f, 0.96f);
    public Color pressed = new(0.78f, 0.78f, 0.78f);
    public Color selected = new(0.96f, 0.96f, 0.96f);
    public Color disabled = new(0.78f, 0.78f, 0.78f, 0.5f);
    public float multiplier = 1;

    /// <summary>Real seconds from one colour to the next.</summary>
    public float fadeDuration = 0.1f;

    public Color Of(Selectable.State state) => state switch
    {
        Selectable.State.Highlighted => highlighted,
        Selectable.State.Pressed => pressed,
        Selectable.State.Selected => selected,
        Selectable.State.Disabled => disabled,
        _ => normal,
    };
}
