/*
 * Adds a device ID to the common response, as a public field.
 */
namespace RuduvOdururoEnter.Net;

[Serializable]
public class LevelResponse : ResponseData
{
    public string deviceID;
}
