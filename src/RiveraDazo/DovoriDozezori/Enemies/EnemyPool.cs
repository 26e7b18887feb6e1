namespace DovoriDozezoriEnter;

public class EnemyPool : Factory<EnemyPool, AIEnemy>
{
    /// <summary>Enemies may walk and act.</summary>
    [NotStored] public bool aiMoveBool;

    /// <summary>As usual, poisoned and frozen.</summary>
    public List<Material> n_MaterialList = new(), p_MaterialList = new(), i_MaterialList = new();

    public GameObject CreateItem(int index, GameObject startObj, Transform parent) => CopyAt(index, startObj, parent);

    /// <summary>Kept: effects show these states.</summary>
    public void ChangeMaterial(int type, int id) { }
}
