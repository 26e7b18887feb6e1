namespace RunAndShootEnter;

/// <summary>Knows the template that it was copied from, and goes back to the others of its kind.</summary>
public class PoolObject : Component
{
    public string prefabName;

    public void Return() => GameObjectPool.Instance.ReturnObject(this);
}
