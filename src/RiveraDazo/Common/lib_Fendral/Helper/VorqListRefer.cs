namespace RiveraDazo.lib_Fendral.Helper;

/// <summary>Holds objects for the scripts.</summary>
public class VorqListRefer : Component
{
    public List<EngineObject> refers = new();
}
