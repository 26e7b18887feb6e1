/*
 * Asks for a ranking with one id, sent under "msgs".
 */
namespace RiveraDazo.Kits.Net;

[Serializable]
public class RankRequest : RequestData
{
    public string id;
}
