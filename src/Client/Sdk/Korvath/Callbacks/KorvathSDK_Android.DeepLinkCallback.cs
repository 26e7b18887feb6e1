/*
 * Logs an incoming link on the calling thread, then posts it to the SDK object given at
 * construction.
 */
namespace Korvath;

public partial class KorvathSDK_Android
{
    public class DeepLinkCallback(KorvathSDK_Android sdk) : PhoneCallback("com.korvath.ext.DeepLinkCallback")
    {
        public void OnUserActivity(string link)
        {
            Log.Info("## KorvathSDK_Android OnUserActivty ##" + link);
            Dispatcher.Post(() => sdk.OnUserActivity(link));
        }
    }
}
