namespace Engine;

/// <summary>The pictures in which a widget shows its states; a missing one leaves the image's own.</summary>
[Serializable]
public class SpriteStates
{
    public Sprite highlighted, pressed, selected, disabled;

    public Sprite Of(Selectable.State state) => state switch
    {
        Selectable.State.Highlighted => highlighted,
        Selectable.State.Pressed => pressed,
        Selectable.State.Selected => selected,
        Selectable.State.Disabled => disabled,
        _ => null,
    };
}
