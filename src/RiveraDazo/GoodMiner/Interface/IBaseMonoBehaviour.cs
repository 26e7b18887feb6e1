/*
 * Lets a component tie tweens to itself and start or stop hearing commands.
 */
namespace GoodMiner;

public interface IBaseMonoBehaviour
{
    Component mono { get; }
    void SetTweenAutoDestory(Tween tween);
    void SetNotify();
    void SetNotify(string chainPoint);
    void ReleaseNotify();
}
