/*
 * Opens windows by the path of their template and tells which are open. The two canvases part
 * ordinary windows from those that lie over everything.
 */
namespace GoodMiner;

public interface IUIManager
{
    /// <summary>
    /// Comes before any Create without a canvas argument, since those open on MainCanvas.
    /// </summary>
    void InitCanvas();
    Canvas MainCanvas { get; }
    Transform MainCanvasTransform { get; }
    Canvas AlertCanvas { get; }
    Transform AlertCanvasTransform { get; }
    IUIMonoBehaviour Create(string path);
    IUIMonoBehaviour Create(string path, object param, PanelMaskMode maskMode, Action<object> closedCallback);
    IUIMonoBehaviour Create(string path, object param, PanelMaskMode maskMode, Canvas canvas, Action<object> closedCallback);
    IUIMonoBehaviour Create(string path, object param, PanelMaskMode maskMode, Canvas canvas, Action<object> closedCallback, Action<object> openCallback);
    Dictionary<string, IUIObject> GetAllPanel();
    List<IUIMonoBehaviour> GetAllPanelList();
    int GetPanelCount();
    IUIMonoBehaviour GetPanel();
}
