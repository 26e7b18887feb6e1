namespace Ostrel.Battle;

/// <summary>Switches groups of lights: 0 ultimate skills, 1 the battle, 2 after it and screens.</summary>
[ScriptSlots]
public class LightController : Component
{
    public void SwitchLight(int _index) { }
    public void TurnOffLight(int _index) { }
}
