namespace RunAndShootEnter;

/// <summary>Below these lie the idle copies.</summary>
public class GameObjectPoolSys : Component
{
    public static GameObjectPoolSys Instance;

    public Transform bulletRoot, effectRoot, shellRoot;

    public override void Awake() => Instance = this;
}
