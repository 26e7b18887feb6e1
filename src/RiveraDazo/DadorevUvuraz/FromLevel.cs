namespace DadorevUvurazEnter;

/// <summary>Hides what a beginner need not know yet.</summary>
public class FromLevel : Component
{
    public int level = 1;

    public override void Start() => gameObject.SetActive(mainscript.Instance.currentLevel >= level);
}
