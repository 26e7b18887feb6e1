/*
 * Passes an arrived message count to the callback through the SDK object's Queue. The lambda
 * captures the count, so a later arrival does not change one still waiting.
 */
namespace Korvath;

public partial class KorvathSDK_Android
{
    public class KorvathSdkAIHelpUnReadMsgCallBack(KorvathSDK_Android sdk) : PhoneCallback("com.korvath.sdk.callback.IKorvathSDKAIHelpOnMessageCountArrivedCallback")
    {
        public Action<int> callback;

        public void onMessageCountArrived(int msgCount)
        {
            Log.Warning("KorvathCallback KorvathSdkAIHelpUnReadMsgCallBack success");
            sdk.Queue("aihelpUnReadMsgCallback", "KorvathSdkAIHelpUnReadMsgCallBack_success_catch_e", () => callback(msgCount));
        }
    }
}
