/*
 * Carries the kind of a panel, by which UIMgr sorts it into a group.
 */
namespace RiveraDazo.ZadeDud;

/// <summary>A panel.</summary>
public class BaseUI : Vorrik.VorqMono
{
    public UIType _uiType;

    public UIType UIType => _uiType;

    public virtual void Init() { }
    public void StopCor() => StopTasks();
}
