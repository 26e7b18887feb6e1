namespace Korvath;

// What the callbacks of the SDK have in common.
public partial class KorvathSDK_Android
{
    /// <summary>Calls a callback; its failure is logged under the name of the SDK's call, and returned.</summary>
    static Exception Forward(string name, Action call, string proxy = "KorvathCallback")
    {
        try
        {
            call();
            return null;
        }
        catch (Exception e)
        {
            Log.Error(proxy + " " + name + ": " + e.Message);
            return e;
        }
    }

    /// <summary>Hands an answer to the main thread; a failure of that is logged and tracked.</summary>
    void Queue(string name, string trackedAs, Action call)
    {
        if (Forward(name, () => KorvathHelper.RunOnGameThread(call)) is { } failure) TrackEvent(trackedAs, Message(failure));
    }
}
