namespace StackLadderEnter;

/// <summary>The contents of a window, for one kind of run.</summary>
public interface IPanel
{
    void InitCtrl();
    void OnPreOpen();
    void OnOpen();
    void InitMsg();
    void ClearMsg();
}
