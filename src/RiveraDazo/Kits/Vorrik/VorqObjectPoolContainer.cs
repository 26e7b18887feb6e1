namespace RiveraDazo.Kits.Vorrik;

/// <summary>One place of a pool.</summary>
public class VorqObjectPoolContainer<T>
{
    public bool Used { get; set; }
    public T Item { get; set; }

    public void Consume() => Used = true;
    public void Release() => Used = false;
}
