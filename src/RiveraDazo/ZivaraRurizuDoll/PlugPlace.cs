/*
 * Gives the shared plug place a type in this namespace.
 */
namespace ZivaraRurizuDollMiniGame;

public class PlugPlace : RiveraDazo.Kits.ZivaraRurizu.PlugPlace;
