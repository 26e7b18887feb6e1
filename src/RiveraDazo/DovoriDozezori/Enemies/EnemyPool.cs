namespace DovoriDozezoriEnter;

public class EnemyPool : Factory<EnemyPool, AIEnemy>
{
    /// <summary>Enemies may walk and act.</summary>
    [NotStored] public bool aiMoveBool;

    public GameObject CreateItem(int index, GameObject startObj, Transform parent) => CopyAt(index, startObj, parent);
}
