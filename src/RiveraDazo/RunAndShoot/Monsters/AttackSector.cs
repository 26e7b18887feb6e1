namespace RunAndShootEnter;

/// <summary>Fills while a blow is on its way.</summary>
public class AttackSector : Component
{
    public void StartScaleChange(float fillTime, float scale) { }
}
