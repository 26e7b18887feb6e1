/*
 * Adds nothing to Component but a type of its own.
 */
namespace ThePuppyDeteclive;

public class BasePropFunc : Component;
