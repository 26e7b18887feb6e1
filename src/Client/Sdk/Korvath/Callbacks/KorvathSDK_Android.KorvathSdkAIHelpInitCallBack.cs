/*
 * Logs the finished initialization, then gives the callback to the SDK object's Queue under two
 * labels. The field is read when the queued lambda runs.
 */
namespace Korvath;

public partial class KorvathSDK_Android
{
    public class KorvathSdkAIHelpInitCallBack(KorvathSDK_Android sdk) : PhoneCallback("com.korvath.sdk.callback.IKorvathSDKCallback")
    {
        public Action callback;

        public void onInitialized()
        {
            Log.Warning("KorvathCallback KorvathSdkAIHelpInitCallBack success");
            sdk.Queue("KorvathSdkAIHelpInitCallBack", "KorvathSdkAIHelpInitCallBack_success_catch_e", () => callback());
        }
    }
}
