/// <summary>Tells the service that knows where players came from what they did.</summary>
public interface IAppsFlyer
{
    /// <param name="payRevenue">Below 0, or without a currency, nothing was paid.</param>
    /// <param name="dictionary">"key:value,key:value"; neither may hold these marks.</param>
    void SendEvent(string eventName, double payRevenue, string payCurrency, string dictionary);
}
