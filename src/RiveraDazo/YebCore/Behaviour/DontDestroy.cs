namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Behaviour;

/// <summary>Its object outlives scenes.</summary>
public class DontDestroy : Component
{
    public override void Start() => Persist(gameObject);
}
