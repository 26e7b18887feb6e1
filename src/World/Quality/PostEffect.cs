/// <summary>
/// Carries the switch that CustomQualitySettings.Apply sets on each effect of its profile.
/// </summary>
[Serializable]
public abstract class PostEffect
{
    public bool active = true;
}
