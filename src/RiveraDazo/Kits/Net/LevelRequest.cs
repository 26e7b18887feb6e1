namespace RiveraDazo.Kits.Net;

/// <summary>A level was begun, won or lost; "-1" stands for neither.</summary>
[Serializable]
public class LevelRequest : RequestData
{
    public int gameId = 10015;
    public string deviceType, deviceId, startLevel = "-1", finishLevel = "-1", failLevel = "-1", timeStamp = "-1";
}
