/*
 * Says which view to show and where; a layer left unset is Content, the first of its enum, and
 * names left unset are null.
 */
namespace RiveraDazo.TinyFish.EventArgs;

public class ShowViewEventArgs : BaseEventArgs
{
    public UIRootLayer Layer;
    public string UIName, ParentUIName, ModuleName;
    public int CanvasIdx_ScrollView;
}
