using Ostrel.Script;

namespace Ostrel.Sdk;

/// <summary>Puts the client's answers into the place of the phone. Called once when the client starts.</summary>
public static class BasicPhone
{
    public static void Register()
    {
        Phone.Register(typeof(BasicPhone).Assembly);
        Host.ended += FirebaseLuaBridge.Forget;
    }
}
