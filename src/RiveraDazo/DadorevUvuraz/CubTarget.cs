/*
 * A Target without members of its own; its behaviour comes from the base class.
 */
namespace DadorevUvurazEnter;

public class CubTarget : Target;
