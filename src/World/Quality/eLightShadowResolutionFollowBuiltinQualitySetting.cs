/// <summary>
/// Lets a light leave its shadow size to the engine; the default is Off.
/// </summary>
public enum eLightShadowResolutionFollowBuiltinQualitySetting { Off, On }
