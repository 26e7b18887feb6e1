namespace RunAndShootEnter;

/// <summary>Marks a screen. One of them is shown at a time.</summary>
public class NewUIWindow : AbstractUIWindow
{
    public static string folder = "prefab/UI/";

    public UIWindowID window;

    public static GameObject GetPrefable(string path) => Resources.Load<GameObject>(folder + path);

    public static NewUIWindow Create(string path)
    {
        GameObject made = Copy(GetPrefable(path));
        made.SetActive(false);
        var created = made.GetComponent<NewUIWindow>();
        UIWindowMount.Mount(created.window, created);
        return created;
    }
}
