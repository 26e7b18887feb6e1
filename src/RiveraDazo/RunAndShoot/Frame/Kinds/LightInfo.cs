/*
 * Holds a light's colour and strength for serializing, white at 1 unless set.
 */
namespace RunAndShootEnter;

[Serializable]
public class LightInfo
{
    public Color lightColor = Color.white;
    public float lightIntensity = 1;
}
