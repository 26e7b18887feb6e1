/*
 * Pairs a pool with the type under which PoolManager files it.
 */
namespace RuduvOdururoEnter;

[Serializable]
public class PoolInfo
{
    public PoolManager.PoolType type;
    public BasePool pool;
}
