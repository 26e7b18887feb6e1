/*
 * Keeps one pool of labels made from the template that FishSourceManager loads, so Init must
 * follow that load, and labels are borrowed and returned between Init and Clear.
 */
using RiveraDazo.TinyFish.Common;

namespace RiveraDazo.TinyFish.Manager;

/// <summary>Lends the numbers over the fish.</summary>
public class FishGameTextManager : MonoSingleton<FishGameTextManager>
{
    GameObjectPool _textPool;
    Transform _poolTransform;

    public void Init(Transform parent)
    {
        // A second call changes nothing, not even the parent, until Clear has dropped the pool.
        if (_textPool is not null) return;
        _poolTransform = parent;
        _textPool = new GameObjectPool(parent);
        _textPool.SetTarget(FishSourceManager.Instance.GetFishTextGrade());
    }

    public FishGradeView GetFishGradeView()
    {
        GameObject label = _textPool.GetObject(_poolTransform);
        // A label from the pool may still be turned from its last use.
        label.transform.localRotation = Rotation.identity;
        return label.GetComponent<FishGradeView>();
    }

    public void ReturnFishGradeView(GameObject label)
    {
        if (label != null) _textPool.ReturnObject(label);
    }

    public void Clear()
    {
        _textPool?.Clear();
        _textPool = null;
    }
}
