/*
 * Opens and closes its components just as MenuAbs does, adding nothing.
 */
namespace RiveraDazo.Kits.ZivaraRurizu;

public class MenuSetLock : MenuAbs<MenuSetLock>;
