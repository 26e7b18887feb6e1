/*
 * Swaps the global light, fog, shadow and sky settings for a level's own and later puts them back.
 * SetEnvironmentClass saves the present values in EvValueType.oldEv and then changes them;
 * ReSetEnvironmentClass restores that copy, so it must come second. Both use Light for fog and
 * ambient values.
 */
namespace VuskShadowPuncture;

/// <summary>On a level: its light and fog, as long as it lasts.</summary>
public class SetEnvironment : Component
{
    /// <summary>From 1 to 6; any other number takes the nearest.</summary>
    public int EnvironmentType = 1;

    public void SetEnvironmentClass()
    {
        // Must come before the changes below. There is one slot: a second call without a reset
        // would save the preset as the old light.
        EvValueType.oldEv = new Environment
        {
            isFog = Surroundings.fog, fogMode = Surroundings.fogKind, fogStart = Surroundings.fogStart, fogEnd = Surroundings.fogEnd, fogColor = Surroundings.fogColor,
            lightMode = Surroundings.ambientKind, ambientColor = Surroundings.ambientLight, intensityMutiplier = Surroundings.reflectionIntensity, skyBox = Surroundings.sky,
            shadowQuality = !Quality.shadows ? 0 : Quality.softShadows ? 2 : 1, shadowResolution = Quality.shadowResolution, shadowDistance = Quality.shadowDistance, shadowCascades = Quality.shadowCascades,
        };
        Quality.shadows = Quality.softShadows = true;
        (Quality.shadowResolution, Quality.shadowDistance, Quality.shadowCascades) = (2048, 50, 1);
        Surroundings.sky = null;
        // Type 0 becomes 1 and takes index 0; type 9 becomes 6 and takes index 5.
        Light(EvValueType._environmentList[Math.Clamp(EnvironmentType, 1, EvValueType._environmentList.Length) - 1]);
    }

    static void Light(Environment e)
    {
        (Surroundings.fog, Surroundings.fogKind, Surroundings.fogStart, Surroundings.fogEnd, Surroundings.fogColor) = (e.isFog, e.fogMode, e.fogStart, e.fogEnd, e.fogColor);
        (Surroundings.ambientKind, Surroundings.ambientLight, Surroundings.reflectionIntensity) = (e.lightMode, e.ambientColor, e.intensityMutiplier);
    }

    public void ReSetEnvironmentClass()
    {
        // Its shadowQuality holds two switches: 0 turns both off, 1 gives hard shadows, 2 soft
        // ones.
        Environment old = EvValueType.oldEv;
        Light(old);
        Surroundings.sky = old.skyBox;
        (Quality.shadows, Quality.softShadows) = (old.shadowQuality > 0, old.shadowQuality == 2);
        (Quality.shadowResolution, Quality.shadowDistance, Quality.shadowCascades) = (old.shadowResolution, old.shadowDistance, old.shadowCascades);
    }
}
