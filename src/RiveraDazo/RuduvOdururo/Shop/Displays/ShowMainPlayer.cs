/*
 * Adds nothing to MonoSingleton except an instance of its own type.
 */
namespace RuduvOdururoEnter;

public class ShowMainPlayer : MonoSingleton<ShowMainPlayer>;
