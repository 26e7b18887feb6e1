/*
 * Asks for a ranking with nothing but an id of its own.
 */
namespace RuduvOdururoEnter.Net;

[Serializable]
public class RankRequest : RequestData
{
    public string id;
}
