namespace RunAndShootEnter;

/// <summary>Figures that move together.</summary>
[Serializable]
public class AnimationList
{
    public List<ClipPlayer> list;
}
