/*
 * Carries product information, or the error in its place, to the callback through the SDK object's
 * Queue, with separate labels for the two outcomes.
 */
namespace Korvath;

public partial class KorvathSDK_Android
{
    public class KorvathSdkProductsInfoCallback(KorvathSDK_Android sdk) : PhoneCallback("com.korvath.sdk.callback.IKorvathSdkProductsInfoCallback")
    {
        public Action<bool, int, string> callback;

        public void onSuccess(string text)
        {
            Log.Warning("KorvathCallback getKorvathSdkProductsInfo success");
            // Success has code 1 here, while the session callback uses 0, so callers should go by
            // the flag and not the code.
            sdk.Queue("getKorvathSdkProductsInfo", "get_products_info_success_catch_e", () => callback(true, 1, text));
        }

        public void onError(int code, string text)
        {
            Log.Warning("KorvathCallback getKorvathSdkProductsInfo error");
            sdk.Queue("getKorvathSdkProductsInfo Error", "get_products_info_failure_catch_e", () => callback(false, code, text ?? ""));
        }
    }
}
