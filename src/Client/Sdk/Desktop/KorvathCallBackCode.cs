/*
 * Numbers the pay outcomes and the login failures without overlap, so a code alone tells the
 * service and the result.
 */
namespace Ostrel.Sdk;

[PhoneClass("com.korvath.sdk.callback.KorvathCallBackCode")]
public static class KorvathCallBackCode
{
    public const int KORVATH_PAY_SUCCESS = 0, KORVATH_PAY_CANCEL = 1, KORVATH_PAY_ERROR = 2, KORVATH_LOGIN_CANCEL = 3, KORVATH_LOGIN_ERROR = 4;
}
