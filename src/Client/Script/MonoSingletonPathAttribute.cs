/// <summary>Where in the scenes the object of a single component lies: names joined by "/".</summary>
[ScriptSlots]
[AttributeUsage(AttributeTargets.Class)]
public class MonoSingletonPathAttribute(string pathInHierarchy) : Attribute
{
    readonly string mPathInHierarchy = pathInHierarchy;

    public string PathInHierarchy => mPathInHierarchy;
}
