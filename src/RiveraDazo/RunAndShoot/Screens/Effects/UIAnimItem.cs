namespace RunAndShootEnter;

/// <summary>Marks what flies to a counter.</summary>
public class UIAnimItem : Component
{
    public void Info(int _index, Vector3 _end, int hit, bool big) { }
}
