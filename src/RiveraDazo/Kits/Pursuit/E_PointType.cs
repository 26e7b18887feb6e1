/*
 * Sets exits apart: there the thief's search stops and he escapes.
 */
namespace RiveraDazo.Kits.Pursuit;

public enum E_PointType { Normal, Exit }
