/*
 * Shows testers a list of names and runs the script function registered under the one they tap.
 * Start finds the parts and hands the list OnItemRender, which labels an item and gives it
 * InvokeFunc; a tap then leads from the label's text to m_callback. Show and Close only move the
 * panel.
 */
namespace Ostrel.Script;

/// <summary>A list of functions that scripts offer to testers. A tap on a name runs its function.</summary>
public class DebugAction : Component
{
    const string ContentPath = "bg/root/list/viewport/content", TextKey = "desc", Tapped = "onBtnEvent";

    public readonly Dictionary<string, ScriptFunction> m_callback = new();
    ScrollRectTable m_list;
    Button m_closeBtn;
    // Hidden panels stay active, far away.
    Vector3 orginPos = new(10000, 10000, 10000);
    bool showState;

    public override void Start()
    {
        m_closeBtn = transform.Find("closeBtn").GetComponent<Button>();
        m_list = transform.Find(ContentPath).GetComponent<ScrollRectTable>();
        m_closeBtn.onClick.AddListener(Close);
        InitList();
    }

    /// <summary>
    /// m_list is found in Start, so being enabled before that has nothing to refresh.
    /// </summary>
    public override void OnEnable() { if (m_list != null) m_list.Refresh(0, -1); }

    /// <summary>
    /// A name registered again gets the new function in place of the old one.
    /// </summary>
    public void Register(string name, ScriptFunction func) => m_callback[name] = func;
    public void Unregister(string name) => m_callback.Remove(name);

    /// <param name="data">Records with a "name". Ignored while the panel is hidden.</param>
    public void UpdateList(ScriptTable data)
    {
        if (m_list == null || !showState) return;
        m_list.data = data;
        m_list.Refresh(0, -1);
    }

    public void Show()
    {
        if (showState) return;
        transform.localPosition = Vector3.zero;
        showState = true;
    }

    public void Close()
    {
        if (!showState) return;
        transform.localPosition = orginPos;
        showState = false;
    }

    public void InitList() { if (m_list != null) m_list.onItemRenderCS = OnItemRender; }

    public void OnItemRender(ScrollRectItem item, int index, ScriptTable dataItem)
    {
        ((Label)item.Get(TextKey)).text = dataItem.Get<string>("name");
        item.InvokeFunc = InvokeFunc;
    }

    public void InvokeFunc(string funcname, object obj)
    {
        // The label's text is the key, so a listed name must equal the registered one; a name
        // without a function does nothing when tapped.
        if (funcname == Tapped && m_callback.TryGetValue(((Label)((ScrollRectItem)obj).Get(TextKey)).text, out ScriptFunction action)) action.Run();
    }
}
