/*
 * Names the members of the JSON that YebDataGA builds, so a changed value here changes what is
 * sent. YebAnalysis fills those about the player, the level and actions; Commit sets type,
 * gamekey, appVersion, timestamp and duration itself, over anything added earlier under these
 * names.
 */
namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.YebAnalysis;

/// <summary>The members of a report.</summary>
public static class YebGAParam
{
    public const string Type = "type";
    public const string GameKey = "gamekey";
    public const string DeviceId = "deviceId";
    public const string DeviceModel = "deviceModel";
    public const string DeviceSystem = "deviceSystem";
    public const string DeviceBrand = "deviceBrand";
    public const string GUID = "guid";
    public const string OpenID = "openid";
    public const string Timestap = "timestamp";
    public const string AppVersion = "appVersion";
    public const string AppBuild = "appBuild";
    public const string Level = "level";
    public const string IsMultiple = "isMultiple";
    public const string res = "res";
    public const string SEX = "sex";
    public const string City = "city";
    public const string PhoneNum = "phone";
    public const string Gold = "gold";
    public const string MAC = "mac";
    /// <summary>
    /// "1" on a local network, "2" on another; left out when there is none.
    /// </summary>
    public const string NET = "net";
    public const string OnlineTime = "duration";
    public const string LevelDuration = "levelDuration";
    public const string ActionId = "actionId";
    public const string Param1 = "param1";
    public const string Param2 = "param2";
    public const string Param3 = "param3";
}
