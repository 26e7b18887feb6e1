/*
 * Ties a node to one element, finds further nodes below it by path, and tells it when it is shown
 * or hidden.
 */
namespace GoodMiner;

public interface IUINode
{
    Transform transform { get; set; }
    Rectangle rectTransform { get; set; }
    GameObject gameObject { get; }
    bool ActiveSelf { get; }
    void SetActive(bool active);
    IUINode Get(string path, object param = null);
    T Get<T>(string path, object param = null) where T : UINode, new();
    void Init(object param);
    void Close();
    void OnEnable();
    void OnDisable();
}
