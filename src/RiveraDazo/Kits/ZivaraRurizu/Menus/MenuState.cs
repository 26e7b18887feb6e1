/*
 * Tells where a MenuComponent was last sent; none holds until then.
 */
namespace RiveraDazo.Kits.ZivaraRurizu;

public enum MenuState { none, close, open, sub }
