namespace vuskVuduzUzizo.Scripts.UI;

/// <summary>Covers the screen while an advert plays.</summary>
public class AdMaskPanel : BasePanel
{
    public override void InitComponents() { }

    // Panels that were opened since lie above it.
    public override void Show(object info) => transform.SetAsLastSibling();
}
