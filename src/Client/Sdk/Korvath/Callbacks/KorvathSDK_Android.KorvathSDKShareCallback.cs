/*
 * Reports the end of a share through one callback on the game thread: code 0 for success, 1 for
 * failure with its message, 2 for a cancel.
 */
namespace Korvath;

public partial class KorvathSDK_Android
{
    public class KorvathSDKShareCallback() : PhoneCallback("com.korvath.sdk.callback.IKorvathShareCallback")
    {
        public Action<bool, int, string> callback;

        public void onSuccess() => Answer("success", "onSuccess", () => callback(true, 0, null));
        public void onFailed(string message) => Answer("failed", "onFailed", () => callback(false, 1, message));
        public void onCancel() => Answer("cancel", "onCancel", () => callback(false, 2, null));

        /// <summary>
        /// Logs at once on the calling thread; only the callback waits for the game thread.
        /// </summary>
        static void Answer(string outcome, string name, Action call)
        {
            Log.Warning("KorvathCallback facebook share " + outcome);
            KorvathHelper.RunOnGameThread(() => Forward(name, call));
        }
    }
}
