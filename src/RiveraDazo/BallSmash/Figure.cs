namespace BallSmash;

/// <summary>A layer of the tower: equal segments in a ring, some of them walls.</summary>
public class Figure : Component
{
    const float Burst = 8;

    /// <summary>Segments in the ring. The template has the first one, and the layer copies it.</summary>
    public int m_numParts = 9;

    [NotStored] public List<FigurePart> m_parts = new();

    /// <summary>Colours of plain segments and of walls.</summary>
    [NotStored] public Color m_c1, m_c2;

    [NotStored] public bool m_killed;

    public bool IsKilled => m_killed;

    public override void Awake() => BuildObj();

    public void BuildObj()
    {
        GameObject first = FindFirstObj();
        if (first == null) return;
        m_parts.Add(first.GetComponent<FigurePart>());
        for (int i = 1; i < m_numParts; i++)
        {
            GameObject part = Copy(first, transform);
            part.transform.RotateAround(transform.position, Vector3.up, i * 360f / m_numParts);
            m_parts.Add(part.GetComponent<FigurePart>());
        }
    }

    public GameObject FindFirstObj() => transform.childCount > 0 ? transform.GetChild(0).gameObject : null;

    public void SetColors(Color c1, Color c2)
    {
        (m_c1, m_c2) = (c1, c2);
        foreach (FigurePart part in m_parts) part.SetColor(c1);
    }

    /// <param name="mask">For each segment, 1 for a wall. Segments beyond it stay as they are.</param>
    public void SetMask(List<int> mask)
    {
        foreach ((FigurePart part, int kind) in m_parts.Zip(mask))
        {
            if (kind == 1) part.SetWall();
            part.SetColor(kind == 1 ? m_c2 : m_c1);
        }
    }

    public void SetMask(Color c1, Color c2, List<int> mask)
    {
        (m_c1, m_c2) = (c1, c2);
        SetMask(mask);
    }

    public void _TriggerEnter(Vector3 position)
    {
        KillMe();
        Game.Instance.onBrickCrash();
    }

    /// <summary>The segments fly away to both sides.</summary>
    public void KillMe()
    {
        m_killed = true;
        foreach (FigurePart part in m_parts)
        {
            part.transform.SetParent(transform.parent.parent);
            part.Fly((part.transform.position.x < 0 ? Vector3.left : Vector3.right) + Vector3.up + Vector3.forward, Burst);
        }
        Destroy(gameObject, 1);
    }

    /// <summary>Wobbles under a ball that it has stopped.</summary>
    public void ScaleEffect()
    {
        var effects = GetComponent<EffectProc>();
        if (effects.HasEffects()) return;
        Vector3 rest = transform.localScale, wide = new(1.2f * rest.x, rest.y, 1.2f * rest.z);
        effects.AddEffect(new FxScale(rest, wide, 0.1f, false));
        effects.AddEffect(new FxScale(wide, rest, 0.15f, false));
        Game.PlayEffect("ballBrick", transform.position);
    }
}
