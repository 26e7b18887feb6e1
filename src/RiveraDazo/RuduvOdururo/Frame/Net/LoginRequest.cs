/*
 * Holds what a login sends: an id, an avatar's URL and a nickname.
 */
namespace RuduvOdururoEnter.Net;

[Serializable]
public class LoginRequest : RequestData
{
    public string id, avatarUrl, nickName;
}
