/*
 * Takes both review answers to the game thread and there gives Forward the assigned action. The
 * action fields are read inside the queued task, not when the answer arrives.
 */
namespace Korvath;

public partial class KorvathSDK_Android
{
    public class IKorvathReviewListenerCallback() : PhoneCallback("com.korvath.sdk.callback.IKorvathReviewListenerCallback")
    {
        public Action InitSuccessCallback, CompleteCallback;

        public void InitSuccess() => KorvathHelper.RunOnGameThread(() => Forward("InitSuccess", () => InitSuccessCallback(), nameof(IKorvathReviewListenerCallback)));
        public void Complete() => KorvathHelper.RunOnGameThread(() => Forward("Complete", () => CompleteCallback(), nameof(IKorvathReviewListenerCallback)));
    }
}
