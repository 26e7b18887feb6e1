namespace BokraXueRen;

/// <summary>An enemy whom snow has defeated leaves a snowball.</summary>
public class ChangeSnow : Component
{
    Transform m_tran;
    int m_layer;

    public override void Awake()
    {
        m_tran = transform;
        m_layer = LayerMask.NameToLayer("L14");
        GetComponent<DamageReceiver>().died += Die;
    }

    public void Die(DamageDealer dealer, DamageReceiver receiver)
    {
        GameObject template = XueRenData.Instance.GetEnemyObj("snow");
        if (dealer.gameObject.layer == m_layer && template != null)
        {
            PoolObj ball = PoolManager.Instance.Spawn(template, -1, null);
            BokraXueRenGame.Put(ball.obj, m_tran.position - new Vector3(0, 0.2f, 0));
            ball.obj.GetComponent<SnowMove>().InitData(ball);
        }
        BokraXueRenGame.Instance.Die(gameObject);
    }
}
