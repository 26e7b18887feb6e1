/*
 * Controls the look of one dog from its spawning on. Awake finds the freeze overlay and the
 * animator, starts the idle state, lets the skeleton grow from nothing and sets its drawing order.
 * Later, callers switch between idle and run or set the speed, and two events freeze the dog, one
 * for good and one with a timed overlay. The animator's speed is what shows; AnimeSpeed only holds
 * the last idle draw, and the two can differ.
 */
using System.Collections;

namespace ThePuppyDeteclive;

/// <summary>Which dog it is, and how it moves, pops up and freezes.</summary>
public class DogInfoEffectManager : Component, IUseEvents, ExtensionToolRandom
{
    public const float ANIMESPEED_NORMAL = 1, ANIMESPEED_ZERO = 0;
    static readonly float[] idleSpeeds = [1, 1.5f, 2];

    public DogInfo DogInfo = new();
    public AnimationClipName animationClipName = new();
    public float AnimeSpeed = 1;

    /// <summary>The picture of its head.</summary>
    public Sprite face => transform.Find("Spine/head").GetComponentInChildren<SpriteRenderer>().sprite;

    Animator _animator;
    Transform _skeletonTrans;
    SpriteRenderer _freezeEffect;

    public override void Awake()
    {
        RegisterAllEvents();
        InitEffect();
        InitAnime();
        // Must come before the sprite order, which needs the skeleton found here.
        OnSpawnAnime();
        OnSpawnSetSpriteOrder();
    }

    public void RegisterAllEvents()
    {
        this.Listen<FreezeDogEvent>(Freeze);
        this.Listen<FreezeDogWithEffectEvent>(FreezeWithEffect);
    }

    public void UnRegisterAllEvents() { }

    void InitEffect()
    {
        _freezeEffect = transform.Find("FreezeEffect").GetComponent<SpriteRenderer>();
        _freezeEffect.gameObject.SetActive(false);
        // Starts clear, so that the first freeze fades in from nothing.
        _freezeEffect.color = Color.white with { a = 0 };
    }

    void FindAnimator() => _animator = GetComponentInChildren<Animator>();

    void InitAnime()
    {
        FindAnimator();
        PlayAnime_Idle();
    }

    void Enter(string state)
    {
        // A state that already plays is left alone, so its clip does not start over.
        if (!_animator.GetCurrentState().IsName(state)) _animator.Play(state);
    }

    float DrawSpeed() => idleSpeeds[this.RandomNumber(0, idleSpeeds.Length)];

    public void PlayAnime_Idle()
    {
        Enter(animationClipName.Idle);
        _animator.speed = AnimeSpeed = DrawSpeed();
    }

    public void PlayAnime_Run()
    {
        Enter(animationClipName.Run);
        _animator.speed = ANIMESPEED_NORMAL;
    }

    public void ResetAnimeSpeed()
    {
        // Starts idle with a random speed, which the next line overrules in the animator;
        // AnimeSpeed keeps the draw.
        InitAnime();
        _animator.speed = ANIMESPEED_NORMAL;
    }

    /// <remarks>Kept: the new speed is only noted.</remarks>
    public void RandomAnimeSpeed()
    {
        InitAnime();
        AnimeSpeed = DrawSpeed();
    }

    public void SetAnimeSpeed(float speed)
    {
        // Lets a caller set the speed even before Awake has found the animator.
        if (_animator == null) FindAnimator();
        _animator.speed = speed;
    }

    public float GetAnimeSpeed() => _animator.speed;
    public void GetAnimeSpeedCurr() => Log.Info(GetAnimeSpeed());

    void OnSpawnAnime()
    {
        // A dog without a figure is of no use and removes itself; the skeleton then stays null,
        // which the sprite order checks for.
        if (!GetComponentInChildren<BoneFigure>().Exists(out BoneFigure figure))
        {
            Destroy(gameObject);
            return;
        }
        _skeletonTrans = figure.transform;
        // The full size must be noted before the scale is set to zero, or the dog would grow to
        // nothing.
        Vector3 full = _skeletonTrans.localScale;
        _skeletonTrans.localScale = Vector3.zero;
        _skeletonTrans.TweenScale(full, 0.5f).Ease(Ease.QuadIn);
    }

    /// <summary>Who stands lower stands in front.</summary>
    void OnSpawnSetSpriteOrder()
    {
        // Set once, at spawning: height 3.4 gives 97 and height -5 gives 105, so the lower dog
        // covers the higher one.
        if (_skeletonTrans != null) _skeletonTrans.GetComponent<BoneFigure>().sortingOrder = (int)MathF.Round(100 - transform.position.y);
    }

    /// <summary>Easier to hit, for dogs that walk by.</summary>
    public void SetDogAtClearRound()
    {
        var box = GetComponent<BoxCollider>();
        box.size *= 1.3f;
        // Uses the widened size: a box 2.6 wide becomes 3.38 and moves 0.338 to the right, behind
        // a dog that runs left. Calling this twice widens it twice.
        box.center += Vector3.right * (box.size.x * 0.1f);
    }

    /// <summary>
    /// Nothing here ends this freeze; the dog stands until something sets a speed again.
    /// </summary>
    public void Freeze(FreezeDogEvent e) => _animator.speed = ANIMESPEED_ZERO;
    public void FreezeWithEffect(FreezeDogWithEffectEvent e) => StartTask(FreezeEffect());

    IEnumerator FreezeEffect()
    {
        _animator.speed = ANIMESPEED_ZERO;
        _freezeEffect.gameObject.SetActive(true);
        _freezeEffect.TweenColor(Color.white with { a = 0.5f }, 0.7f);
        // The overlay stays half clear for the first wait and fades during the second, so the
        // second should last at least the 0.5 of the fade.
        yield return Wait.Seconds(GamePlayParams.FreezeWaitTimePre);
        _freezeEffect.TweenColor(Color.white with { a = 0 }, 0.5f);
        yield return Wait.Seconds(GamePlayParams.FreezeWaitTimeAf);
        // Thawing draws a new idle speed, so the dog may go on at another pace, and one that ran
        // before now idles.
        PlayAnime_Idle();
        _freezeEffect.gameObject.SetActive(false);
    }

    /// <remarks>Kept: looks have no effect of their own.</remarks>
    public void DeformationToEffect() { }
}
