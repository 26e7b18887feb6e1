namespace RiveraDazo.TinyFish.EventArgs;

public class CloseViewEventArgs : BaseEventArgs
{
    /// <summary>It is not only hidden, but destroyed.</summary>
    public bool IsDispose;
    public UIRootLayer Layer;
    public string UIName;
}
