/// <summary>
/// Lets a light's shadow size follow the quality level; On is the default, being 0.
/// </summary>
public enum eLightShadowResolutionFollowCustomQualitySetting { On, Off }
