/*
 * Answers a session request on the game thread with a success flag, a code and either the session
 * or an error text, which is empty rather than null.
 */
namespace Korvath;

public partial class KorvathSDK_Android
{
    public class KorvathSdkLastSessionCallback(KorvathSDK_Android sdk) : PhoneCallback("com.korvath.sdk.login.server.callback.SessionCallback")
    {
        public Action<bool, int, string> callback;

        public void success(string session)
        {
            Log.Warning("Session success");
            Answer("getLatestSession", () => callback(true, 0, session));
        }

        public void failure(int id, string msg)
        {
            Log.Warning("Session failure");
            Answer("getLatestSession Error", () => callback(false, id, msg ?? ""));
        }

        void Answer(string name, Action call) => KorvathHelper.RunOnGameThread(() =>
        {
            // A non-null result of Forward is a failure, and is tracked as an event.
            if (Forward(name, call) is { } failure) sdk.TrackEvent("last_session_valid", Message(failure));
        });
    }
}
