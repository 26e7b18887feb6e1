/*
 * Lets code reach the parts of a window as plain objects. Get makes a node on first demand and
 * ties it to the element by a UINodeRef, through which later calls find it again.
 */
using Quenmoor;

namespace GoodMiner;

/// <summary>An element of a window, found by its path. Each element has one node.</summary>
public class UINode : SceneObject, IUINode
{
    public Transform transform { get; set; }

    /// <summary>The same, where the element has a rectangle.</summary>
    public Rectangle rectTransform { get; set; }
    public GameObject gameObject => transform.gameObject;
    public bool ActiveSelf => gameObject.activeSelf;

    public virtual void SetActive(bool active)
    {
        // The hooks run only on a real change, and after it.
        if (active == ActiveSelf) return;
        gameObject.SetActive(active);
        if (active) OnEnable();
        else OnDisable();
    }

    /// <returns>Null without such an element.</returns>
    public IUINode Get(string path, object param = null) => Get<UINode>(path, param);

    public T Get<T>(string path, object param = null) where T : UINode, new()
    {
        Transform found = transform.Find(path);
        if (found == null) return null;
        // A bound element gives back its node without a second Init, so param is ignored. The type
        // must fit: a node bound as UIObject can be had as UINode, but not the other way round.
        if (found.TryGetComponent(out UINodeRef bound)) return bound.node as T ?? throw new Exception("对同一UI节点Get绑定不同类型");
        var node = new T { transform = found, rectTransform = found as Rectangle };
        // Bound before Init, so that a Get during Init finds this node instead of making another.
        found.gameObject.AddComponent<UINodeRef>().node = node;
        node.Init(param);
        return node;
    }

    public virtual void Init(object param) { }

    public virtual void Close()
    {
        Objects.Destroy(gameObject);
        Destroy();
    }

    public virtual void OnEnable() { }
    public virtual void OnDisable() { }
}
