namespace RiveraDazo.Kits.Teleport;

/// <summary>What guards and bosses have in common: clips lead them, and a doll once they are struck.</summary>
public abstract class Foe : Component
{
    protected LedFigure ragdoll;
    [NotStored] public Animator animator;
    string told;

    /// <summary>What he logs in each frame while he looks around is told once.</summary>
    protected void Tell(string line)
    {
        if (told == line) return;
        told = line;
        GameManager.Tell(line);
    }

    public bool CheckCurrentIsBeyondOne(string name) => animator.HasPlayed(name);

    /// <summary>What is seen when he is struck.</summary>
    protected internal virtual void Bleed() { }

    /// <summary>What keeps its colours when he is dead.</summary>
    protected virtual bool Spares(Renderer drawn) => false;
}
