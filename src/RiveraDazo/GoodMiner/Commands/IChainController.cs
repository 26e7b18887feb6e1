/*
 * Keeps scene objects in named chains and passes commands along them.
 */
namespace Quenmoor;

public interface IChainController
{
    void InitChainPoints(List<string> names);
    void Add(SceneObject obj);
    void Remove(SceneObject obj);
    void ChainNotify(ICommand command);
}
