/*
 * Holds the look of an arena as plain serializable data; initializers fill each field, so a new
 * set has no null parts.
 */
namespace RunAndShootEnter;

/// <summary>The same for the arena.</summary>
[Serializable]
public class EnvSetBoss
{
    public Color backGround = Color.white, fogColor = Color.white;
    public MaterialInfo roadMaterialInfo = new(), obstacleMaterialInfo = new(), obstacleMoveMaterialInfo = new(), safetyMaterialInfo = new();
    public VerticalMaterialInfo environmentMaterialInfo_01 = new(), environmentMaterialInfo_02 = new(), environmentMaterialInfo_03 = new();
}
