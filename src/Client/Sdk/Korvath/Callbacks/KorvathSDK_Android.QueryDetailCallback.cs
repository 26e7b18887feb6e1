/*
 * Calls the callback directly, without Forward or a queue, so its exceptions reach the calling
 * thread. Failure carries empty text.
 */
namespace Korvath;

public partial class KorvathSDK_Android
{
    /// <summary>Forwards on the thread that the SDK chooses.</summary>
    public class QueryDetailCallback() : PhoneCallback("com.korvath.sdk.pay.server.callback.QueryDetailCallback")
    {
        public Action<bool, int, string> callback;

        public void success(string result) => callback(true, 0, result);
        public void failed(int code) => callback(false, code, "");
    }
}
