/*
 * Holds the score in one shared object, made on the first read of Instance.
 */
namespace BrickRunnerEnter;

public class DynamicData : Singleton<DynamicData>
{
    public int nowScore;
}
