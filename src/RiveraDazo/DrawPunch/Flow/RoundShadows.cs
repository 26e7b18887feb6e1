namespace DrawPunchEnter;

/// <summary>A round shadow on the floor below each boxer, so that one sees who stands where, and who flies.</summary>
public class RoundShadows : Component
{
    /// <summary>Metres above the floor, and from the hips to the feet of one who stands.</summary>
    const float Above = 0.08f, Hips = 1.6f;

    /// <summary>So high up a shadow is half as wide.</summary>
    const float Half = 8;

    public GameObject shadow;
    readonly List<GameObject> shadows = new();

    public override void LateUpdate()
    {
        int used = 0;
        if (PlayerMgr.Instance.ItemView is { } own) Below(own.BodyTR, ref used);
        foreach (EnemyItemView enemy in EnemyMgr.Instance.EnemyItemViewList) Below(enemy.BodyTR, ref used);
        for (int i = 0; i < shadows.Count; i++) shadows[i].SetActive(i < used);
    }

    void Below(Transform body, ref int used)
    {
        if (body == null || !body.gameObject.activeInHierarchy || body.position.y < 0) return;
        if (used == shadows.Count) shadows.Add(Copy(shadow, transform));
        Transform shown = shadows[used++].transform;
        shown.position = body.position with { y = Above };
        shown.localScale = Vector3.one * (Half / (Half + MathF.Max(0, body.position.y - Hips)));
    }
}
