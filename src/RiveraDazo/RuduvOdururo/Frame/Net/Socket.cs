/*
 * Makes a singleton of its own type and adds nothing to what MonoSingleton does.
 */
namespace RuduvOdururoEnter.Net;

public class Socket : MonoSingleton<Socket>;
