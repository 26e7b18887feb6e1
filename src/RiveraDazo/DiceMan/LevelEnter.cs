namespace DiceMan;

/// <summary>Kept; levels need nothing of it.</summary>
public class LevelEnter : Component
{
    public void Init() { }
}
