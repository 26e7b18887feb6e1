/*
 * Copies a screen below the level's root when it is first asked for, and later only shows or hides
 * that copy.
 */
namespace HarnqShuiGuanNew;

public class UIManager : InstanceBase<UIManager>
{
    readonly Dictionary<UIType, GameObject> _uiMap = new();

    public void OpenUI(UIType type) => GetUI(type).SetActive(true);

    public void CloseUI(UIType type)
    {
        // A screen that was never fetched is not created just to be hidden.
        if (_uiMap.TryGetValue(type, out GameObject screen)) screen.SetActive(false);
    }

    public GameObject GetUI(UIType type)
    {
        if (_uiMap.TryGetValue(type, out GameObject screen)) return screen;
        HarnqShuiGuanNewLevel level = HarnqShuiGuanNewLevel.Instance;
        return _uiMap[type] = Copy(level.uiData.GetUI(type), level.LevelRoot.transform);
    }
}
