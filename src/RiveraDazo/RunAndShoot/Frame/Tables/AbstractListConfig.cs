/*
 * Indexes engine objects by name and hands out copies; Deserialize has to run before GetObject,
 * and subclasses may override both.
 */
namespace RunAndShootEnter;

/// <summary>Anything that is found by its name.</summary>
public class AbstractListConfig : DataAsset
{
    public List<EngineObject> modeList;
    Dictionary<string, EngineObject> _dicMode;

    public virtual void Deserialize() => _dicMode = Named.Index(modeList);
    public virtual EngineObject GetObject(string name) => Named.Make(_dicMode, name, "Sprite");
}
