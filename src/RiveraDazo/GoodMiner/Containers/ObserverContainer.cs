namespace Quenmoor;

/// <summary>What hears commands without being in a chain.</summary>
public class ObserverContainer() : IndexContainer<SceneObject>(64)
{
    protected override void SetInnerIndex(SceneObject item, int index) => item.m_innerObserverIndex = index;
    protected override int GetInnerIndex(SceneObject item) => item.m_innerObserverIndex;
}
