namespace RiveraDazo.Kits;

/// <summary>Lies over the layer of a <see cref="ScreenStack"/>; any number may be shown.</summary>
public abstract class ShownDialog : Component
{
    /// <summary>What it was shown with.</summary>
    protected object _param;

    public virtual void OnShow(object param)
    {
        _param = param;
        gameObject.SetActive(true);
    }

    public virtual void OnHide() => gameObject.SetActive(false);

    public virtual void Reset() => Log.Info("ReSet");
}
