/*
 * Adds to the common response the id that a login returns.
 */
namespace RuduvOdururoEnter.Net;

[Serializable]
public class LoginResponse : ResponseData
{
    public string id;
}
