/*
 * Holds two material colours for serializing; black emission adds no glow.
 */
namespace RunAndShootEnter;

[Serializable]
public class MaterialInfo
{
    public Color albedo = Color.white, emissionColor = Color.black;
}
