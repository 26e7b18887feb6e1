using Ostrel.Common;

namespace Ostrel.Sdk;

/// <summary>A player of this installation. The same way in always leads to the same account.</summary>
[PhoneClass("com.korvath.sdk.KorvathUser")]
public sealed class UserAccount(string way)
{
    readonly string session = Guid.NewGuid().ToString("N");

    internal bool isGuest => way == "guestLogin";

    public string getSession() => session;
    public int getUserId() => Convert.ToInt32(Identity.Make(way)[..7], 16);
    public string getOpenInfo() => Json.Write(new Dictionary<string, object> { ["way"] = way, ["id"] = getUserId() });
}
