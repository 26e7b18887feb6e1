namespace vuskDaroRavuve.Scripts.Framework.Tools;

/// <summary>Marks what only those see who build levels.</summary>
public class Disabled : Component
{
    public override void Awake() => DestroyNow(gameObject);
}
