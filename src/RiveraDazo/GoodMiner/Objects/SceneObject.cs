using System.Collections;
using System.Runtime.CompilerServices;
using GoodMiner;

namespace Quenmoor;

/// <summary>
/// An object of a scene without a place in the engine's tree. It is updated when its class is an <see cref="IUpdate"/> and hears
/// commands when it is an <see cref="INotify"/>. <see cref="Destroy()"/> ends all that it began; then it equals null.
/// </summary>
public partial class SceneObject : ISceneObject
{
    readonly Belongings belongings = new();
    bool m_destroyed, isEnding;

    // Written by the containers and controllers that hold the object.
    internal int m_innerUpdateIndex = -1, m_innerObserverIndex = -1;
    internal string m_chainpoint;
    internal LinkNode<SceneObject> m_node;

    /// <summary>The scene that updates it from the next frame on.</summary>
    internal BaseScene waitsIn;

    static IBaseScene scene => SceneController.Instance.CurScene;

    public SceneObject()
    {
        if (this is IUpdate) scene.AddToUpdateController(this);
        if (this is INotify) scene.AddToNotifyController(this);
    }

    /// <param name="chainPoint">Null for an observer.</param>
    public SceneObject(string chainPoint)
    {
        if (this is IUpdate) scene.AddToUpdateController(this);
        if (this is not INotify) throw new QuenmoorFrameworkException();
        m_chainpoint = chainPoint;
        scene.AddToNotifyController(this);
    }

    public override bool Equals(object other) => CompareBase(this, (SceneObject)other);
    public override int GetHashCode() => RuntimeHelpers.GetHashCode(this);

    public virtual bool IsDestroyed => m_destroyed;
    public virtual bool IsUpdateMode => m_innerUpdateIndex != -1;

    public virtual void SetUpdate()
    {
        if (IsUpdateMode || (waitsIn is not null && waitsIn == scene)) return;
        if (this is not IUpdate) throw new QuenmoorFrameworkException();
        scene.AddToUpdateController(this);
    }

    /// <summary>Kept: an object that still waits for its first update is updated all the same.</summary>
    public virtual void ReleaseUpdate() => scene.RemoveFromUpdateController(this);

    public virtual string ChainPoint => m_chainpoint;

    public virtual void SetNotify() => SetNotify(null);

    public virtual void SetNotify(string chainPoint)
    {
        if (m_innerObserverIndex != -1 || m_chainpoint is not null) return;
        if (this is not INotify) throw new QuenmoorFrameworkException();
        m_chainpoint = chainPoint;
        scene.AddToNotifyController(this);
    }

    public virtual void ReleaseNotify() => scene.RemoveFromNotifyController(this);

    public virtual void ChangeChainPoint(string chainPoint)
    {
        ReleaseNotify();
        SetNotify(chainPoint);
    }

    public virtual void SetTweenAutoDestory(Tween tween) => belongings.Add(tween);

    public virtual void AddEvent(Type type, Action<BaseEvent> handler) => belongings.AddEvent(type, handler);
    public virtual void RemoveEvent(Type type, Action<BaseEvent> handler) => GI.EventCtrl.RemoveEvent(type, handler);
    public virtual void SendEvent(BaseEvent evt) => GI.EventCtrl.SendEvent(evt);
    public virtual void PostEvent(BaseEvent evt) => GI.EventCtrl.PostEvent(evt);

    public virtual RunningTask StartCoroutine(IEnumerator routine) => belongings.StartCoroutine(routine);
    public virtual void StopCoroutine(IEnumerator routine) => GI.CoroutineMgr.StopCoroutine(routine);
    public virtual void StopCoroutine(RunningTask handle) => GI.CoroutineMgr.StopCoroutine(handle);

    /// <summary>Kept: those of all objects of the scene.</summary>
    public virtual void StopAllCoroutines() => GI.CoroutineMgr.StopAllCoroutines();

    /// <summary>The object does not count as destroyed yet.</summary>
    public virtual void OnDestroy() { }

    public virtual void Destroy() => Destroy(this);

    public static void Destroy(SceneObject obj)
    {
        if (obj is null || obj.isEnding) return;
        obj.isEnding = true;
        scene.RemoveFromUpdateController(obj);
        scene.RemoveFromNotifyController(obj);
        obj.belongings.End();
        obj.OnDestroy();
        obj.m_destroyed = true;
    }

    /// <summary>Whether they are the same living object, or both null or destroyed.</summary>
    public static bool CompareBase(SceneObject obj1, SceneObject obj2)
    {
        bool none1 = obj1 is null || obj1.m_destroyed, none2 = obj2 is null || obj2.m_destroyed;
        return none1 || none2 ? none1 && none2 : ReferenceEquals(obj1, obj2);
    }

    public static bool operator ==(SceneObject obj1, SceneObject obj2) => CompareBase(obj1, obj2);
    public static bool operator !=(SceneObject obj1, SceneObject obj2) => !CompareBase(obj1, obj2);
}
