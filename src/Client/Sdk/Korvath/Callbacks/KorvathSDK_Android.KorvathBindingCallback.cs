/*
 * Folds three binding outcomes into one callback with a success flag, code, message and info.
 */
namespace Korvath;

public partial class KorvathSDK_Android
{
    public class KorvathBindingCallback() : PhoneCallback("com.korvath.sdk.callback.IKorvathBindingCallback")
    {
        public Action<bool, int, string, PhoneObject> callback;

        public void onSuccess(PhoneObject info) => KorvathHelper.RunOnGameThread(() => Forward("onSuccess", () => callback(true, 0, null, info)));
        /// <summary>
        /// Runs on the calling thread, unlike its neighbours. Code 0 without success marks an
        /// existing binding, which OnBind tells from an error's -1.
        /// </summary>
        public void hasBound() => Forward("hasBound", () => callback(false, 0, "", null));
        public void onError(string msg) => KorvathHelper.RunOnGameThread(() => Forward("onError", () => callback(false, -1, msg, null)));
    }
}
