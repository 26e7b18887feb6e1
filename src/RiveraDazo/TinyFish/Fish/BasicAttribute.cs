namespace RiveraDazo.TinyFish;

/// <summary>Nothing uses it.</summary>
public class BasicAttribute
{
    public void Dispose() { }
}
