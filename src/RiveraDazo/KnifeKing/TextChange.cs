namespace KnifeKing;

/// <summary>Counts from 40 to 50 on its label, one a frame: a guide shows with it what a level asks for.</summary>
public class TextChange : Component
{
    const int First = 40;

    public int maxCount = 50;
    [NotStored] public int currCount;

    Label text;
    bool flag;
    Action callback;

    public override void Start()
    {
        text = GetComponent<Label>();
        Init();
    }

    public void Init()
    {
        currCount = First;
        Show();
    }

    /// <param name="callback">The count is through.</param>
    public void Change(Action callback)
    {
        this.callback = callback;
        currCount = First;
        flag = true;
    }

    public override void Update()
    {
        if (!flag) return;
        currCount++;
        Show();
        if (currCount < maxCount) return;
        flag = false;
        callback?.Invoke();
    }

    void Show()
    {
        if (text != null) text.text = currCount + "/" + maxCount;
    }
}
