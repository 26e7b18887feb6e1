namespace RunAndShootEnter;

/// <summary>Keeps ahead of the hero and calls others. Only bullets reach him.</summary>
public class Boss : Component
{
    public static Boss Instance;

    public void CutHp(int cutNum, GameObject hitEffect) { }
}
