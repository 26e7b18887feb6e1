/// <summary>
/// Makes the sender of tracking events on first use and shares it afterwards.
/// </summary>
public class AppsFlyerNew
{
    static IAppsFlyer instance;

    public static IAppsFlyer Instance => instance ??= new AppsFlyer_Android();
}
