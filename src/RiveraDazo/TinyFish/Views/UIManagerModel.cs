namespace RiveraDazo.TinyFish;

/// <summary>A view that was asked for.</summary>
public class UIManagerModel
{
    public bool IsLoading { get; set; }

    /// <summary>Its name.</summary>
    public string Path { get; set; }
    public GameObject UI { get; set; }
    public UIRootLayer Layer { get; set; }
}
