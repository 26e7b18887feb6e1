/*
 * What a level report gets back; ServerCall reads such answers from "msgs".
 */
namespace RiveraDazo.Kits.Net;

[Serializable]
public class LevelResponse : ResponseData
{
    public string deviceID;
}
