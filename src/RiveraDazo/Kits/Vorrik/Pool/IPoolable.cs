namespace RiveraDazo.Kits.Vorrik.Pool;

/// <summary>Is told when a pool hands it out and takes it back.</summary>
public interface IPoolable
{
    void New();
    void Free();
}
