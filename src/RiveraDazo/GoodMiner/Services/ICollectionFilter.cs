/*
 * Turns a collection into another; GroupFilter feeds each the previous result.
 */
namespace GoodMiner;

public interface ICollectionFilter<T>
{
    T Get(T list);
}
