namespace RiveraDazo.TinyFish;

/// <summary>Takes back objects that carry its mark, the last one on top.</summary>
public class ObjectPool : Component
{
    readonly Stack<GameObject> inactive = new();

    public void ReturnObject(GameObject lent)
    {
        if (inactive.Contains(lent)) return;
        if (lent.GetComponent<PooledObject>().Exists(out PooledObject mark) && mark.pool == this)
        {
            GameObjectPool.Place(lent, transform, false);
            inactive.Push(lent);
            return;
        }
        Log.Warning(lent.name + " was returned to a pool it wasn't spawned from! Destroying.");
        Destroy(lent);
    }
}
