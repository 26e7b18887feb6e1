namespace BrickRunnerEnter;

/// <summary>Knows screens that do not stand in the template. Within a client there are none.</summary>
public class ResourceManager : RiveraDazo.Kits.BundleAssets<ResourceManager>;
