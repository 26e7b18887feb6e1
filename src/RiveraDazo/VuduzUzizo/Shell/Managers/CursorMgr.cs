namespace vuskVuduzUzizo.SampleFrame02.Scripts.Base.Manager.Manager;

/// <summary>Gives the mouse pointer another look: "Hand" is the picture "Icon/Hand".</summary>
public class CursorMgr : BaseManager<CursorMgr>
{
    readonly Dictionary<string, Texture> _cursor = new();

    public void SetCursor(string name)
    {
        if (_cursor.TryGetValue(name, out Texture known) && known != null) Show(known);
        else ResMgr.Instance.LoadAsync<Texture>("Icon/" + name, picture =>
        {
            if (picture != null) Show(_cursor[name] = picture);
        });
    }

    static void Show(Texture picture) => Application.cursor = new CursorPicture(picture as Picture);

    /// <summary>Back to the system's own.</summary>
    public void ReSet() => Application.cursor = default;
}
