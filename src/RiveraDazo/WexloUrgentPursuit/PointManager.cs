/*
 * Gives the kit's point manager, unchanged, a type in this namespace.
 */
namespace WexloUrgentPursuit;

public class PointManager : RiveraDazo.Kits.Pursuit.PointManager;
