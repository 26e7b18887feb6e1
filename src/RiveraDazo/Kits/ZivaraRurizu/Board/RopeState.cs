/*
 * Tells a seated plug from a lifted one; Rope switches it when the move starts, not when it ends.
 */
namespace RiveraDazo.Kits.ZivaraRurizu;

public enum RopeState { plugged, unplugged }
