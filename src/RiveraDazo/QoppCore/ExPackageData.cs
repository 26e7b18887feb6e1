namespace ZizedOzoziru.QoppCore;

/// <summary>All packages of the game's interface: <c>ui_packagedata.json</c>.</summary>
[Serializable]
public class ExPackageData
{
    public List<ExPackageDataItem> itemList = new();
}
