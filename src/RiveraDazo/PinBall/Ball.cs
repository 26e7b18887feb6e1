/*
 * Moves one ball from its shot until its side takes it back. BasePlayer.CreateBall sets Player and
 * then calls OnShoot; from then on LateUpdate writes the velocity anew from _direction each frame,
 * so a turn must change _direction to last. A flight ends in GiveBack, either once the ball has
 * passed the plate or after the short burst that OnTriggerPushPlate starts. The object is then
 * switched off and pooled, not destroyed, and so keeps its listeners.
 */
using System.Collections;

namespace PinBall;

/// <summary>Flies at one speed until it hits the plate or is past it.</summary>
public class Ball : BaseEntity
{
    const float HitTime = 0.2f;

    public float shootSpeed = 9, pushDistance = 0.1f;
    public SoundSource pushAudio;
    public ParticleSystem _particleSystem;
    Body _rigidbody;
    TrailRenderer trail;
    BasePlayer player;
    Vector3 _direction, _curPos;
    bool canMove;
    RunningTask hit;

    public Vector3 Velocity => _rigidbody.velocity;
    /// <summary>
    /// Grows with the length of the match: after 35 seconds of play Haste is 1 + (35 - 20) / 15 =
    /// 2, and 0.1 becomes 0.2.
    /// </summary>
    public float PushDistance => pushDistance * GameManager.Instance.Haste;
    public BasePlayer Player { get => player; set => player = value; }

    public override void Awake()
    {
        _rigidbody = GetComponent<Body>();
        trail = GetComponentInChildren<TrailRenderer>(true);
        EventManager.Instance.AddListener(EventDefine.Reset, OnReset);
        EventManager.Instance.AddListener(EventDefine.Defeat, OnGameEnd);
        EventManager.Instance.AddListener(EventDefine.Win, OnGameEnd);
    }

    public override void OnDestroy()
    {
        base.OnDestroy();
        StopTask(hit);
        EventManager.Instance.RemoveListener(EventDefine.Reset, OnReset);
        EventManager.Instance.RemoveListener(EventDefine.Defeat, OnGameEnd);
        EventManager.Instance.RemoveListener(EventDefine.Win, OnGameEnd);
    }

    void OnReset() => GiveBack();

    /// <summary>What still flies bursts, one after the other.</summary>
    void OnGameEnd()
    {
        // Balls resting in the pool hear the event too, but have nothing to burst.
        if (!gameObject.activeInHierarchy) return;
        Tweens.Sequence().Wait(Chance.Range(0.1f, 0.9f)).Append(transform.TweenScale(transform.localScale * 1.5f, 0.08f)).TiedTo(gameObject).OnEnd(() =>
        {
            _particleSystem.gameObject.SetActive(true);
            GetComponent<MeshRenderer>().enabled = false;
        });
    }

    /// <summary>
    /// Switched off before the owner gets it, since RecycleBall puts it in the pool, from where
    /// CreateBall may send it out again.
    /// </summary>
    void GiveBack()
    {
        canMove = false;
        gameObject.SetActive(false);
        player.RecycleBall(transform);
    }

    /// <summary>
    /// Serves a new shot and a turn at a side wall alike. Taking _curPos afresh keeps LateUpdate
    /// from comparing a pooled ball with where its last flight ended.
    /// </summary>
    public void OnShoot(Vector3 direction)
    {
        _direction = direction.normalized;
        _particleSystem.gameObject.SetActive(false);
        // At full speed at once: a door in the same step adds its side offsets to it, and copies of a slow ball would fly off sideways.
        _rigidbody.velocity = _direction * shootSpeed;
        trail.enabled = true;
        canMove = true;
        _curPos = transform.position;
    }

    public override void LateUpdate()
    {
        if (!canMove || GameManager.Instance.State != GameState.Playing)
        {
            _rigidbody.velocity = Vector3.zero;
            return;
        }
        float z = transform.position.z, plate = GameManager.Instance.CurMap.PushPlate.position.z;
        bool isOwn = player.playerType == PlayerType.Real;
        // The player's balls fly towards greater z, the opponent's towards smaller: with the plate
        // at 0, the first is past it at 0.1, the second at -0.1.
        if (isOwn ? z > plate : z < plate)
        {
            Log.Info(isOwn ? "蓝球越过推板了" : "红球越过推板了");
            GiveBack();
            return;
        }
        // A ball that has lost ground since the last frame takes the direction its cannon points
        // in now, not the one it was shot in.
        if (isOwn ? z < _curPos.z : z > _curPos.z)
        {
            Log.Info("往回弹了");
            _direction = player.Artillery.up;
        }
        _rigidbody.velocity = shootSpeed * _direction;
        _curPos = transform.position;
    }

    /// <summary>
    /// Only x changes sign: (0.6, 0, 0.8) becomes (-0.6, 0, 0.8), so the ball keeps its way towards
    /// the plate. LateUpdate then turns the velocity.
    /// </summary>
    public override void OnCollisionEnter(Collision touch)
    {
        if (GameManager.Instance.State == GameState.Playing && touch.gameObject.layer == LayerDefine.LAYER_FLAP)
            _direction = Vector3.Reflect(_direction, Vector3.right);
    }

    public void PlayPushAudio()
    {
        pushAudio.volume = PinBallEnter.effectVolume;
        pushAudio.Play();
    }

    /// <summary>
    /// The task is kept so that OnDestroy can stop it.
    /// </summary>
    public void OnTriggerPushPlate() => hit = StartTask(Hit());

    IEnumerator Hit()
    {
        // Makes LateUpdate hold the ball still while it bursts.
        canMove = false;
        if (GameManager.Instance.State != GameState.Playing || _destroyed)
        {
            Log.Info("被销毁了");
            yield break;
        }
        _particleSystem.gameObject.SetActive(true);
        yield return Wait.Seconds(HitTime);
        // The match may have ended during the wait; the ball is then left to OnGameEnd or OnReset.
        if (GameManager.Instance.State != GameState.Playing || _destroyed) yield break;
        _particleSystem.gameObject.SetActive(false);
        GiveBack();
    }
}
