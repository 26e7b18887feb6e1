/*
 * Pairs a screen's type with its template, for the search in UIData.
 */
namespace HarnqShuiGuanNew;

[Serializable]
public class UIStruct
{
    public UIType uiType;
    public GameObject uiGameObject;
}
