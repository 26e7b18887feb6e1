/// <summary>Opens a web page when a button that is bound to it is pressed.</summary>
[ScriptSlots]
public class OpenURL : Component
{
    public string websiteAddress = "";

    public void OpenURLOnClick() => Application.OpenAddress(websiteAddress);
}
