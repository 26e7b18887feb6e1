/*
 * After a connection error Send sets just error, so id stays null.
 */
namespace RiveraDazo.Kits.Net;

[Serializable]
public class LoginResponse : ResponseData
{
    public string id;
}
