/*
 * Login data that ServerCall.Write can put under "msgs" as JSON.
 */
namespace RiveraDazo.Kits.Net;

[Serializable]
public class LoginRequest : RequestData
{
    public string id, avatarUrl, nickName;
}
