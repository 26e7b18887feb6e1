/*
 * Stores the wrapped value in a public field, which subclasses return through their getter.
 */
namespace RunAndShootEnter.Params;

public abstract class AbsParams<T>(T val) : Params
{
    public T mVal = val;
}
