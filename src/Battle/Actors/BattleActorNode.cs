namespace Ostrel.Battle;

/// <summary>One of the places on the stage.</summary>
[ScriptSlots]
public class BattleActorNode : ActorNodeBase
{
    public BattleActorManager manager;
    public BattleHud Hud;
    public GameObject Frame;

    /// <summary>Where actors look here.</summary>
    public Vector3 torward;
    public BubbleStyle bubbleStyle;

    /// <summary>How strongly pulses of size act here.</summary>
    public float scaleAttenuation = 1;

    /// <summary>0 to 5 the lower side, 6 to 11 the upper, 13 and 14 weapons, -1 none.</summary>
    [NotStored] public int Position = -1;

    /// <summary>What attacks on the whole row aim at.</summary>
    public Transform row;

    /// <summary>What attacks on the whole side aim at.</summary>
    public Transform area;

    /// <summary>The tap area as it was authored.</summary>
    (Vector3 center, Vector3 size)? tapArea;

    public override void AttachActor(GameObject actor, bool needLoadEffect, bool useMeshSimplify)
    {
        card = CardOf(actor);
        if (manager != null && manager.hub != null) card.layerScale = manager.hub.layerScale;
        if (role is not null) card.isBoss = role.isBoss;
        card.SetupTransform(aligmentBounds, transform, order);
        FitTapArea();
        if (isSimpleShadow) card.EnableSimpleShadow(true);
        card.SetupShadow(-1, -1, 0);
        card.EnableShadow(true);
        card.EnableRealTimeShadow(false);
        if (needLoadEffect) card.LoadStandEffect();
        if (Hud != null)
        {
            Hud.actorNode = this;
            Hud.UpdateHudPosition();
        }
        card.SetSimplifyMesh(useMeshSimplify);
    }

    /// <summary>As the base does; scripts may replace it for the stage alone.</summary>
    public override void DettachActor() => base.DettachActor();

    /// <summary>A boss can be tapped wherever it is seen.</summary>
    void FitTapArea()
    {
        var box = GetComponent<BoxCollider>();
        if (box == null) return;
        // Stages are pooled: the authored size must hold for each next battle.
        tapArea ??= (box.center, box.size);
        Vector3 by = card.isBoss ? card.transform.localScale : Vector3.one;
        (box.center, box.size) = (tapArea.Value.center * by, tapArea.Value.size * by);
    }

    public void AutoAssignRenderOrder()
    {
        if (manager == null || card == null) return;
        card.GetSortingOrderRange(out _, out _);
        card.SetupSortingOrderOffset(order * 1000);
    }

    /// <summary>A pulse of size: 1 is none.</summary>
    public void SetScale(float scale)
    {
        Vector3 size = Vector3.one * ((scale - 1) * scaleAttenuation + 1);
        transform.localScale = size;
        if (Hud != null) Hud.SetScale(size);
    }

    public void NotifyDead()
    {
        if (card != null) card.gameObject.SetActive(false);
        MarkResetting(ActorNodeResetting.HideBg);
    }

    public void NotifyRevive()
    {
        if (card != null) card.gameObject.SetActive(true);
    }

    /// <summary>Scripts may say whether a point lies on the node.</summary>
    public bool Intersect(Vector2 pos) => false;

    /// <summary>On which side of the line from <paramref name="p3"/> to <paramref name="p2"/> a point lies.</summary>
    public static float sign(Vector2 p1, Vector2 p2, Vector2 p3) => (p1.x - p3.x) * (p2.y - p3.y) - (p2.x - p3.x) * (p1.y - p3.y);

    /// <summary>Edges and corners count as inside.</summary>
    public static bool PointInTriangle(Vector2 p, Vector2 a, Vector2 b, Vector2 c)
    {
        float ab = sign(p, a, b), bc = sign(p, b, c), ca = sign(p, c, a);
        return !((ab < 0 || bc < 0 || ca < 0) && (ab > 0 || bc > 0 || ca > 0));
    }
}
