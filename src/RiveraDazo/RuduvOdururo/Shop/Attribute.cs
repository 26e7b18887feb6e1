namespace RuduvOdururoEnter;

/// <summary>What a new gun can do.</summary>
public class Attribute : MonoSingleton<Attribute>
{
    public ClipPlayer anim;
    public SelectedTankeInfo selectedTankeInfo = new();

    public void Info(int id, bool animBol) { }
    public void AttributeRefresh(int id, SelectedTankeInfo info) { }
    public void Hide() { }
}
