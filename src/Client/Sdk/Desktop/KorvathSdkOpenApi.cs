namespace Ostrel.Sdk;

[PhoneClass("com.korvath.sdk.KorvathSdkOpenApi")]
public static class KorvathSdkOpenApi
{
    /// <summary>Null while nobody is logged in.</summary>
    public static UserAccount currentUser() => KorvathWrapper.user;
}
