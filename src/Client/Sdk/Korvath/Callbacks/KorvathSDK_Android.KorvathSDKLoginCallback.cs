/*
 * Reduces login answers to one callback: success brings the user and code 0, an error brings its
 * own code and no user. OnLogin reads the user there and queues the caller's part itself.
 */
namespace Korvath;

public partial class KorvathSDK_Android
{
    /// <summary>Forwards on the SDK's thread.</summary>
    public class KorvathSDKLoginCallback() : PhoneCallback("com.korvath.sdk.callback.IKorvathSdkLoginCallback")
    {
        public Action<bool, int, string, PhoneObject> callback;
        public Action<string> switchCallback;

        public void onLogin(PhoneObject user) => Forward("onLogin", () => callback(true, 0, null, user));
        public void onError(int errorCode, string msg) => Forward("onError", () => callback(false, errorCode, msg, null));
        public void onSwitch(string msg) => Forward("onSwitch", () => switchCallback(msg));
    }
}
