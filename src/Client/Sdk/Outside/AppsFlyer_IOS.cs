/// <summary>Does nothing: the service is reached through the other phone's SDK alone.</summary>
public class AppsFlyer_IOS : IAppsFlyer
{
    public void SendEvent(string eventName, double payRevenue, string payCurrency, string dictionary) { }
}
