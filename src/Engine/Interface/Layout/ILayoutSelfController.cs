namespace Engine;

/// <summary>Sets the size of its own rectangle, before the groups on the same object place their children.</summary>
public interface ILayoutSelfController : ILayoutController;
