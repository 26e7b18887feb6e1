namespace Engine;

/// <summary>A controller whose own size depends on its children, so that a change below reaches upwards.</summary>
public interface ILayoutGroup : ILayoutController;
