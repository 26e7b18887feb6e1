/*
 * Marks each request as coming from "ios" by setting the inherited deviceType on construction.
 */
namespace RuduvOdururoEnter.Net;

[Serializable]
public class LevelRequest : RiveraDazo.Kits.Net.LevelRequest
{
    public LevelRequest() => deviceType = "ios";
}
