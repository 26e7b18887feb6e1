namespace DadorevUvurazEnter;

/// <summary>The glade changes after some levels: morning, autumn, winter.</summary>
public class Season : Component
{
    public int levels = 35;
    public Sprite[] glades;

    public override void Start() => GetComponent<SpriteRenderer>().sprite = glades[Math.Clamp((mainscript.Instance.currentLevel - 1) / levels, 0, glades.Length - 1)];
}
