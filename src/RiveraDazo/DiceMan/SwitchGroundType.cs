namespace DiceMan;

public class SwitchGroundType : MonoSingleton<SwitchGroundType>
{
    /// <summary>One for each <see cref="GroundType"/>, all switched off.</summary>
    public List<GameObject> groundObjList = new();
}
