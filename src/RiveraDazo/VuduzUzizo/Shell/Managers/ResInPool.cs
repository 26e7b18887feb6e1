/*
 * Wraps an asset of type T so that Pool can file it.
 */
namespace vuskVuduzUzizo.SampleFrame02.Scripts.Base.Manager.Manager;

public class ResInPool<T>(T res) : BaseResInPool
{
    public T Res = res;
}
