/*
 * Gives result panels empty steps, so that a subclass overrides only those it needs.
 */
namespace StackLadderEnter;

public class EndPanel : SingletonMonoBehavior<EndPanel>, IPanel
{
    public virtual void InitCtrl() { }
    public virtual void OnPreOpen() { }
    public virtual void OnOpen() { }
    public virtual void InitMsg() { }
    public virtual void ClearMsg() { }
}
