/// <summary>The drawn things that live as plain data beside the scene, in dense chunks that jobs can read.</summary>
public partial class EntityManager
{
    public EntityIndexer entityIndexer = new();

    public void Dispose()
    {
        Jobs.CompleteAll();
        entityIndexer.Dispose();
    }
}
