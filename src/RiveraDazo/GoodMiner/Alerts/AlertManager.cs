/*
 * Opens messages and questions through GI.UIMgr on its alert canvas. Messages set no mask, while
 * questions block; the result a question closes with reaches the lambda given to Create, which
 * picks the caller's callback.
 */
using RiveraDazo.Kits;

namespace GoodMiner;

/// <summary>Short messages, and questions with one or two buttons.</summary>
public class AlertManager : LazySingleton<AlertManager>, IAlertManager
{
    const string MessagePath = "FrameworkPrefabs/Nylq_Alert", QuestionPath = "FrameworkPrefabs/Nylq_AlertOK";

    public IUIMonoBehaviour Show(string str, string customPath = null) =>
        GI.UIMgr.Create(string.IsNullOrEmpty(customPath) ? MessagePath : customPath, str, PanelMaskMode.None, GI.UIMgr.AlertCanvas, null);

    public IUIMonoBehaviour AlertOK(string message, Action onOkBtnClick)
    {
        // The result is ignored: with a single button there is nothing to tell apart.
        var box = (AlertOK)GI.UIMgr.Create(QuestionPath, null, PanelMaskMode.Block, GI.UIMgr.AlertCanvas, _ => onOkBtnClick?.Invoke());
        box.ShowAlertOK(message);
        return box;
    }

    public IUIMonoBehaviour AlertOkAndCancel(string message, Action onOkBtnClick, Action onCancelBtnClick)
    {
        var box = (AlertOK)GI.UIMgr.Create(QuestionPath, null, PanelMaskMode.Block, GI.UIMgr.AlertCanvas, result =>
        {
            // The full name is needed, as the method AlertOK hides the type here. A null result
            // calls neither callback.
            if (result?.ToString() == GoodMiner.AlertOK.OK) onOkBtnClick?.Invoke();
            if (result?.ToString() == GoodMiner.AlertOK.Cancel) onCancelBtnClick?.Invoke();
        });
        box.ShowAlertAndCancel(message);
        return box;
    }
}
