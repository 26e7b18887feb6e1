/*
 * Decides about a single item; GroupFilter drops what one filter refuses.
 */
namespace GoodMiner;

public interface IFilter<T>
{
    bool Accept(T item);
}
