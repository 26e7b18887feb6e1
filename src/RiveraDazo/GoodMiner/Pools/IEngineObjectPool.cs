namespace GoodMiner;

/// <summary>Lends copies of one template.</summary>
public interface IEngineObjectPool
{
    GameObject Acquire();
    GameObject Acquire(Transform parent, bool instantiateInWorldSpace);
    void Release(GameObject instance);
    void Clear();
}
