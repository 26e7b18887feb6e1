using System.IO;
using Client.Tests;
using Korvath;

namespace Ostrel.Sdk.Tests;

/// <summary>A client whose phone services answer as the settings say.</summary>
public abstract class SdkTest : ClientTest
{
    protected const string Wrapper = "com.korvath.support.KorvathSDKWrapper.";

    protected SdkTest(string config = """{"CHANNEL_ID": 12, "CHANNEL_TAG": "com.sample", "ENABLE_KORVATH_DEBUG_MODE": true}""", DateTime? startDate = null) : base(SmallPackage.Pack(
        ("resources/game_config.txt", config),
        ("resources/distrib_channels.txt", """{"77": "partner"}""")), startDate) => BasicPhone.Register();

    protected static KorvathSDK_Android sdk => (KorvathSDK_Android)KorvathSDK.Instance;

    protected static PhoneCall[] Calls(string method) => Phone.calls.Where(c => c.name == method || c.name == Wrapper + method).ToArray();

    public override void Dispose()
    {
        string folder = Path.GetDirectoryName(Folders.install);
        base.Dispose();
        Directory.Delete(folder, true);
    }
}
