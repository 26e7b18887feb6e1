/*
 * Answers an enemy's death with a snowball or a burst of particles, chosen by the layer of
 * whatever dealt the damage, and then reports the death to the game.
 */
namespace BokraXueRen;

/// <summary>An enemy whom snow has defeated leaves a snowball.</summary>
public class ChangeSnow : Component
{
    /// <summary>Shown where one was not left but bowled over.</summary>
    public GameObject burst;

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
        // Without a snow template the burst is shown instead, and the enemy is still counted out
        // below.
        if (dealer.gameObject.layer == m_layer && template != null)
        {
            PoolObj ball = PoolManager.Instance.Spawn(template, -1, null);
            BokraXueRenGame.Put(ball.obj, m_tran.position - new Vector3(0, 0.2f, 0));
            ball.obj.GetComponent<SnowMove>().InitData(ball);
        }
        else
        {
            GameObject shown = PoolManager.Instance.Spawn(burst, 0.7f, null).obj;
            shown.transform.position = m_tran.position + new Vector3(0, 0.4f, 0);
            foreach (ParticleSystem part in shown.GetComponentsInChildren<ParticleSystem>()) part.Play();
        }
        // Comes after the ball or burst, since for the last enemy it also ends the level.
        BokraXueRenGame.Instance.Die(gameObject);
    }
}
