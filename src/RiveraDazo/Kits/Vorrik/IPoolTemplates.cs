namespace RiveraDazo.Kits.Vorrik;

/// <summary>An asset that names templates for pools.</summary>
public interface IPoolTemplates
{
    IEnumerable<(string name, GameObject template)> templates { get; }
}
