/*
 * Describes one entry of AdConfig's list by two serialized strings.
 */
namespace RiveraDazo.Kits.Sdk;

[Serializable]
public class AdInfo
{
    public string type, id;
}
