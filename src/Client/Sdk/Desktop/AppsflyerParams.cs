namespace Ostrel.Sdk;

/// <summary>One event for the service that tells where players came from.</summary>
[PhoneClass("com.korvath.sdk.abroad.ad.entity.BaseParams$AppsflyerParams")]
public sealed class AppsflyerParams
{
    public string eventName, payCurrency;
    public double payRevenue;
    public TextMap @params;
}
