namespace Quenmoor;

public partial class SceneObject
{
    /// <summary>A handler that the object has added.</summary>
    public record EventNode(Type type, Action<BaseEvent> evt);
}
