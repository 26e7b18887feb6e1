/*
 * Carries the character table as one list, whose field name serialized data must match.
 */
namespace AirPlaneVaz;

[Serializable]
public class CharacterDataRoot
{
    public List<CharacterData> characterConfig;
}
