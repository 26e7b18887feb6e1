/*
 * Turns consent answers into calls of three assignable actions, each wrapped in Forward. Nothing
 * is queued for the game thread, so a handler that touches game objects must change threads
 * itself.
 */
namespace Korvath;

public partial class KorvathSDK_Android
{
    /// <summary>The player's consent. Forwards on the thread that the SDK chooses.</summary>
    public class IKorvathSdkUMPCallback() : PhoneCallback("com.korvath.sdk.callback.IKorvathSdkUMPCallback")
    {
        /// <summary>
        /// Read when an answer arrives, so the actions must be assigned before the SDK can call.
        /// </summary>
        public Action<int> AgreePolicycallback;
        public Action<string, string, string> UmpDmacallback;
        public Action InitializeMobileAdsSdkCallback;

        public void onAgreePolicy(int status) => Forward("onAgreePolicy", () => AgreePolicycallback(status), nameof(IKorvathSdkUMPCallback));
        public void initializeMobileAdsSdk() => Forward("initializeMobileAdsSdk", () => InitializeMobileAdsSdkCallback(), nameof(IKorvathSdkUMPCallback));
        public void sendDmaData(string eea, string ad_personalization, string ad_user_data) =>
            Forward("sendDmaData", () => UmpDmacallback(eea, ad_personalization, ad_user_data), nameof(IKorvathSdkUMPCallback));
    }
}
