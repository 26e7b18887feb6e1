namespace RuduvOdururoEnter.Net;

[Serializable]
public class LevelRequest : RequestData
{
    public int gameId = 10015;
    public string deviceType = "ios", deviceId;
    public string startLevel = "-1", finishLevel = "-1", failLevel = "-1", timeStamp = "-1";
}
