/*
 * Keeps idle copies of a template in a queue, switched off below one parent, and lends the one
 * that has waited longest.
 */
namespace DiceMan;

public class Pool<T> where T : Component
{
    readonly T template;
    readonly Transform parentTransform;
    readonly Queue<T> objectPoolQueue = new();

    public Pool(T template, int initialCount, Transform parentTransform)
    {
        (this.template, this.parentTransform) = (template, parentTransform);
        for (int i = 0; i < initialCount; i++) ReturnObject(CreateObject());
    }

    public T CreateObject()
    {
        T made = Copy(template, parentTransform, keepWorldPose: true);
        made.gameObject.SetActive(false);
        return made;
    }

    /// <summary>
    /// An empty queue gets a new copy first, so the pool grows with demand and has no upper limit.
    /// The object comes out switched on, still where it was last.
    /// </summary>
    public T GetObject()
    {
        if (objectPoolQueue.Count == 0) objectPoolQueue.Enqueue(CreateObject());
        T taken = objectPoolQueue.Dequeue();
        taken.gameObject.SetActive(true);
        return taken;
    }

    /// <summary>Each object once: a second time would lend it twice.</summary>
    public void ReturnObject(T obj)
    {
        obj.transform.SetParent(parentTransform);
        obj.gameObject.SetActive(false);
        objectPoolQueue.Enqueue(obj);
    }
}
