namespace vuskdazudevuvcn;

/// <summary>A field for a short number: what is typed after a click takes its place.</summary>
public class NumberField : InputField
{
    public override void OnPointerDown(PointerEvent e)
    {
        base.OnPointerDown(e);
        // The click set the caret; beginning anew selects all.
        Deactivate();
        Activate();
    }
}
