namespace ZizedOzoziru.UiKit;

/// <summary>Gives the label beside it a font by name, so that the language can choose it.</summary>
[Requires(typeof(Label))]
public sealed class NamedFont : Component
{
    public string font = "";

    public override void OnEnable() => GetComponent<Label>().font = UiFonts.Find(font);
}
