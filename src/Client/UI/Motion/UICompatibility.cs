/// <summary>Lets an interface event choose whether <see cref="TouchGestures"/> spare the interface or look past it.</summary>
[ScriptSlots]
public class UICompatibility : Component
{
    public void SetCompatibility(bool value) => TouchGestures.sparesInterface = value;
}
