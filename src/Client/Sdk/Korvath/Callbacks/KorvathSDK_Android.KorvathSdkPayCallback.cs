/*
 * Carries a payment's outcome to the callback through the SDK object's Queue, with separate labels
 * for success and error. The SDK's code passes unchanged; null text becomes empty only on the
 * error path.
 */
namespace Korvath;

public partial class KorvathSDK_Android
{
    public class KorvathSdkPayCallback(KorvathSDK_Android sdk) : PhoneCallback("com.korvath.sdk.callback.IKorvathSdkPayCallback")
    {
        public Action<bool, int, string> callback;

        public void onResponse(int code, string text)
        {
            Log.Warning("KorvathCallback onPay success");
            sdk.Queue("onPay", "pay_success_catch_e", () => callback(true, code, text));
        }

        public void onErrorResponse(int code, string text)
        {
            Log.Warning("KorvathCallback onPay error");
            sdk.Queue("onPay Error", "pay_failure_catch_e", () => callback(false, code, text ?? ""));
        }
    }
}
