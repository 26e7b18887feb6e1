namespace BrickRunnerEnter;

/// <summary>A picture that stands for a number.</summary>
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
