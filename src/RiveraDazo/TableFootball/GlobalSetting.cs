namespace RiveraDazo.TableFootball;

/// <summary>How strong shots shake the camera.</summary>
public class GlobalSetting : DataAsset
{
    public float WeakDuration = 0.5f, WeakStrength = 1;
    public int WeakVibrato = 40;
    public float StrongDuration = 1, StrongStrength = 2;
    public int StrongVibrato = 40;
}
