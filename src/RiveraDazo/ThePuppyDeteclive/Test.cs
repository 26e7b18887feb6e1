namespace ThePuppyDeteclive;

/// <summary>Tells a developer how looks are read.</summary>
public class Test : Component
{
    public override void Start() => Log.Info("Dog type:" + new DogInfo().ParseTEnum<DogDeformation>(3));
}
