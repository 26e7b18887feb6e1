namespace RiveraDazo.Kits.Vorrik;

/// <summary>One thing that is waited for.</summary>
public class VorqLoadingRefer
{
    public bool loaded;
}
