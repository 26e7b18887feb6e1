/*
 * Keeps a speech bubble above its speaker and plays it on demand. UIPool calls Info to tie it to
 * an EnemyItem, and OnEnable prepares a paused tween that OnDGPlay restarts for each line. A
 * hostage triggers that himself, once, a moment after he is shown; an enemy's bubble waits for a
 * call from elsewhere. The bubble follows its speaker only while he is shown.
 */
namespace RuduvOdururoEnter;

/// <summary>What an enemy or a hostage says, over his head: it pops up, stands for a second and shrinks again.</summary>
public class UITalkItem : Pooled_BehaviorUnit
{
    public UITalkType type = UITalkType.Enemy;

    /// <summary>Two lines of enemies, then the hostage's.</summary>
    public Sprite[] sprite_talks;
    public Vector2 offset;
    public Rectangle recTrs;
    public Image image;
    public Camera camera_Main, camera_UI;
    public Canvas canvas_GameUI;
    public Transform target;
    public EnemyItem enemyItem;
    public int tempIndex;

    /// <summary>The hostage has cried for help.</summary>
    public bool isPlay;
    Sequence tweenTalk;
    public float timer, timerTime;

    public override void OnEnable()
    {
        // Enabling again builds a new tween, and the old one would pull at the same scale.
        tweenTalk?.Stop();
        tweenTalk = Tweens.Sequence().Append(transform.TweenScale(1, 0.2f).From(Vector3.zero).Ease(Ease.BounceInOut)).Wait(1);
        // Kept after its end, because OnDGPlay plays the same tween for each line. Shrinking is a
        // tween of its own, started when the second of waiting is over.
        tweenTalk.Keep().OnEnd(() => transform.TweenScale(0, 0.2f).Ease(Ease.BounceInOut)).TiedTo(this);
        // Being enabled alone must not make anyone speak.
        tweenTalk.Pause();
        offset = new Vector2(-13, 80);
        image = GetComponentInChildren<Image>(true);
        image.SetNativeSize();
        recTrs = (Rectangle)transform;
        UIPool pool = UIPool.instance;
        (camera_Main, camera_UI, canvas_GameUI) = (pool.camera_Main, pool.camera_UI, pool.canvas_GameUI);
    }

    protected override void OnInitFirst() { }
    protected override void OnInitSecond() { }

    public void Info(UITalkType _type, Transform _target)
    {
        (type, target) = (_type, _target);
        enemyItem = target.GetComponent<EnemyItem>();
        // The speaker gets a link back to his bubble, so the target must carry an EnemyItem.
        enemyItem.uiTalkItem = this;
        isPlay = false;
        // The wait before a hostage's cry, drawn anew for each, so that several don't cry at once.
        timerTime = Chance.Range(0.5f, 1.2f);
        timer = 0;
    }

    protected override void OnUpdate()
    {
        // The timer below stands still, too, while the speaker is hidden.
        if (enemyItem == null || !enemyItem.isShow) return;
        SetUIItemPos(target.position, offset);
        if (type != UITalkType.Hostage) return;
        if (!isPlay && timer > timerTime)
        {
            OnDGPlay();
            isPlay = true;
        }
        else timer += Clock.deltaTime;
    }

    public void SetUIItemPos(Vector3 _pos, Vector2 _offset)
    {
        if (((Rectangle)canvas_GameUI.transform).ScreenToLocal(camera_Main.WorldToScreenPoint(_pos), camera_UI, out Vector2 local)) recTrs.anchoredPosition = local + _offset;
    }

    public void OnDGPlay()
    {
        // Enemies draw one of the first two sprites, 0 or 1; the hostage has the third.
        tempIndex = type == UITalkType.Hostage ? 2 : Chance.Range(0, 2);
        image.sprite = sprite_talks[tempIndex];
        tweenTalk.Restart();
    }

    public override void restore()
    {
        base.restore();
        enemyItem = null;
        // Taken off the list before it is destroyed, so that RestoreAll doesn't meet it again.
        UIPool.instance.uiTalkItemList.Remove(this);
        Destroy(gameObject);
    }
}
