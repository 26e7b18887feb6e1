namespace ZizedOzoziru.UiKit;

/// <summary>Shows the picture of an address: "ui://Package/picture", and whatever else a class of its own knows.</summary>
public class UiLoader : UiObject
{
    string _url = "";
    UiTexture external;

    /// <summary>Empty shows nothing.</summary>
    public string url
    {
        get => _url;
        set
        {
            if (_url == value) return;
            Free();
            _url = value;
            if (value.Length == 0 || value.StartsWith(UiPackage.Scheme, StringComparison.Ordinal)) Show(UiPackage.GetPicture(value));
            else LoadExternal();
        }
    }

    protected override void Construct()
    {
        Show(null);
        url = Get<PictureSlot>().url;
    }

    /// <summary>Ends with one of the two calls that follow.</summary>
    protected virtual void LoadExternal() => OnExternalLoadFailed();

    protected void OnExternalLoadSuccess(UiTexture texture)
    {
        external = texture;
        Show(texture.sprite);
    }

    protected void OnExternalLoadFailed() => Show(null);

    /// <summary>Gives back what <see cref="LoadExternal"/> found.</summary>
    protected virtual void FreeExternal(UiTexture texture) { }

    void Free()
    {
        if (external is not null) FreeExternal(external);
        external = null;
    }

    // Without a picture an image is a plain area.
    void Show(Sprite picture) => (Get<Image>().sprite, Get<Image>().enabled) = (picture, picture != null);

    public override void Dispose()
    {
        Free();
        base.Dispose();
    }
}
