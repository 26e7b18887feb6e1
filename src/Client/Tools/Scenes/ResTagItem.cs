using System.Globalization;
using System.Text;

/// <summary>One list, which goes to the clipboard and comes from there.</summary>
[Serializable]
public class ResTagItem
{
    public string tag = "";
    public List<EngineObject> adds = new();
    public List<string> list = new(), clist = new();

    // Kept for the tools that call it.
    public void addList() { }
    public void ClearAddList() => adds = new();
    public void ClearList() => list = new();
    public List<string> ExportTag() => Export("");

    public List<string> Export(string path)
    {
        Log.Info(DateTime.Now.ToString("yyyy-MM-dd-HH-mm-ss", CultureInfo.InvariantCulture) + "Export Start");
        return null;
    }

    public void ExportClipBoard()
    {
        LogHelp.clipboard = string.Concat(list.Select(name => name + "\n"));
        this.Print("已经添加到粘贴板");
    }

    public void ImportClipBoard() => list.AddRange((LogHelp.clipboard ?? "").Normalize(NormalizationForm.FormC).Split(' '));
}
