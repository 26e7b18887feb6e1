namespace BokraXueRen;

/// <summary>At the picture's edge: that way to the next imp, while none is in sight.</summary>
public class ImpPointer : Component
{
    /// <summary>Metres from the edge.</summary>
    const float Aside = 0.8f;

    public GameObject sign;

    /// <summary>Shows who it is.</summary>
    public SpriteRenderer face;

    /// <summary>Points to the right.</summary>
    public Transform arrow;

    public override void LateUpdate()
    {
        float middle = transform.parent.position.x, edge = BokraXueRenGame.HalfWidth;
        List<PoolObj> imps = BokraXueRenGame.Instance.m_enemys;
        PoolObj next = imps.MinBy(one => MathF.Abs(one.obj.transform.position.x - middle));
        float away = next is null ? 0 : next.obj.transform.position.x - middle;
        sign.SetActive(MathF.Abs(away) > edge);
        if (!sign.activeSelf) return;
        face.sprite = next.obj.GetComponentInChildren<SpriteRenderer>().sprite;
        int side = away > 0 ? 1 : -1;
        transform.position = new Vector3(middle + side * (edge - Aside), next.obj.transform.position.y + 0.5f, 0);
        arrow.localScale = new Vector3(side, 1, 1);
    }
}
