/*
 * Gives the shared rope manager a type in this namespace and adds nothing.
 */
namespace ZivaraRurizuMiniGame;

public class RopeManager : RiveraDazo.Kits.ZivaraRurizu.RopeManager;
