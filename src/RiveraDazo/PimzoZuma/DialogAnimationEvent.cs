namespace vuskPimzoZadiEnter;

/// <summary>Hears the end of a dialog's animation.</summary>
public class DialogAnimationEvent : Component
{
    public void OnClosed() => GetComponentInParent<Dialog>().OnCloseComplete();
}
