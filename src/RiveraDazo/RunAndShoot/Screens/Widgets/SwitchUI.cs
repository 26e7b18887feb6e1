namespace RunAndShootEnter;

/// <summary>A switch, drawn by one object for on and one for off.</summary>
public class SwitchUI : Component
{
    public GameObject openGo, closeGo;
    public bool isOpen = true;

    public void InitData(bool isFlag)
    {
        isOpen = isFlag;
        ChangeStatue(isFlag, null);
    }

    public void OnHandleClick(Action cb)
    {
        isOpen = !isOpen;
        ChangeStatue(isOpen, cb);
    }

    public void ChangeStatue(bool isFlag, Action cb)
    {
        openGo.SetActive(isFlag);
        closeGo.SetActive(!isFlag);
        cb?.Invoke();
    }
}
