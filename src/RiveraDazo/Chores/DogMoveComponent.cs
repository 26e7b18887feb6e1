/*
 * Starts the dog's walk, animation and sound once the tool is near during play, and holds back a
 * second start through _isMoveing and the animator's Walk flag until Arrive, the callback given to
 * Move, clears both.
 */
namespace Chores;

/// <summary>A dog that walks off when the tool comes close.</summary>
public class DogMoveComponent : AnimalWalk
{
    SoundSource _audioSource;
    bool _isMoveing;

    public override void Awake()
    {
        base.Awake();
        _audioSource = GetComponent<SoundSource>();
        (_audioSource.loop, _audioSource.playOnStart, _audioSource.volume) = (false, false, ChoresEnter.effectVolume);
        _audioSource.Stop();
        _curState = AnimalState.Idle;
        EventManager.Instance.AddListener(EventDefine.Start, OnStart);
    }

    void OnStart() { }

    public override void Update()
    {
        if (GameManager.Instance.State != GameState.Playing || _isMoveing || !isToolNear || animator.GetBool(Walk)) return;
        animator.SetBool(Walk, true);
        _curState = AnimalState.Moving;
        Move(Arrive);
        _audioSource.Play();
        _isMoveing = true;
    }

    /// <summary>
    /// With both flags cleared, Update can start another walk as soon as isToolNear holds again.
    /// </summary>
    void Arrive()
    {
        _tweener.Stop();
        animator.SetBool(Walk, false);
        _isMoveing = false;
    }

    public override void OnDestroy()
    {
        base.OnDestroy();
        EventManager.Instance.RemoveListener(EventDefine.Start, OnStart);
    }
}
