namespace RunAndShootEnter;

/// <summary>A gun's damage at its first level and at its highest.</summary>
[Serializable]
public class HurtClass(int i, int h)
{
    public int initial = i, heighest = h;

    public HurtClass() : this(0, 0) { }
}
