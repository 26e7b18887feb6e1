namespace HarnqShuiGuanNew;

/// <summary>The screens of a level.</summary>
public class UIData : DataAsset
{
    public List<UIStruct> uiList;

    public GameObject GetUI(UIType type) => uiList.Find(ui => ui.uiType == type)?.uiGameObject;
}
