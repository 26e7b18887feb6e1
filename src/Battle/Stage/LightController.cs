namespace Ostrel.Battle;

/// <summary>Switches groups of lights: 0 ultimate skills, 1 the battle, 2 after it and screens.</summary>
[ScriptSlots]
public class LightController : Component
{
    public enum ConflictType { node = 1, skill, lobby, space, other_1, other_2, other_3, other_4 }

    public List<LightGroup> lightGroup = new();

    public void SwitchLight(int _index) { }
    public void TurnOffLight(int _index) { }
}
