namespace RiveraDazo.TinyFish;

/// <summary>Says which pool an object belongs to.</summary>
public class PooledObject : Component
{
    public ObjectPool pool;
}
