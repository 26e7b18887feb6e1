/*
 * Exchanges the values of two variables passed by reference.
 */
namespace Ostrel.Base;

[ScriptSlots]
public static class Utility
{
    public static void Swap<T>(ref T t1, ref T t2) => (t1, t2) = (t2, t1);
}
