namespace RuduvOdururoEnter;

/// <summary>A picture with a number: the gun that it stands for.</summary>
public class BaseImage : Component
{
    public int id;

    public virtual void UpdateId()
    {
        id++;
        Refresh();
    }

    public virtual void Refresh() { }
}
