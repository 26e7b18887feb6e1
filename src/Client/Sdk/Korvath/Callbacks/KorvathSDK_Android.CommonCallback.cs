/*
 * Hands two phone events to the dispatcher. The SDK instance is looked up when the posted action
 * runs, and another implementation is skipped.
 */
namespace Korvath;

public partial class KorvathSDK_Android
{
    public class CommonCallback() : PhoneCallback("com.korvath.ext.CommonCallback")
    {
        public void OnConfigurationChanged() => Dispatcher.Post(static () => (KorvathSDK.Instance as KorvathSDK_Android)?.OnConfigurationChanged());
        public void OnGooglePointData() => Dispatcher.Post(static () => (KorvathSDK.Instance as KorvathSDK_Android)?.OnGooglePointData());
    }
}
