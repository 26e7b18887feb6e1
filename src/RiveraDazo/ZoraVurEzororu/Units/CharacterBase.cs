/*
 * Carries one soldier from its pool through battle and back again. Its squad spawns it, sets side,
 * state and attributes, and then calls Init. Attack only starts the swing and tells onAttack whom
 * it is meant for; the listener deals the blow. Blows come in through BeAttack, Hurt takes the
 * life, and at zero ChangeState leads to Dead, then BecomeTransparent, then GoBack, which returns
 * the soldier to its pool.
 */
using RiveraDazo.Kits;

namespace ZoraVurEzororu;

/// <summary>A soldier.</summary>
public class CharacterBase : Component, ICanAttack, ICanBeAttack
{
    const int MeleeSound = 7, ShotSound = 8, FirstGroan = 11, GroanAfterLast = 13;

    /// <summary>Whatever the armour, a blow takes this much, and never more than that.</summary>
    const float LeastDamage = 10, MostDamage = 1000;
    const float FadeSeconds = 1, BarSeconds = 2, LeaveMetres = 1.6f;

    static readonly Color shadeWhenFaded = new(0, 0, 0, 0.4f), shade = new(0, 0, 0, 109 / 255f);
    const string Alpha = "_Alpha";

    /// <summary>Names its pool.</summary>
    public Profession profession;
    [NotStored] public CharacterAttributes characterAttributes;
    [NotStored] public State characterState;
    [NotStored] public Animator animator;

    /// <summary>Hears whom a swing is meant for.</summary>
    [NotStored] public Action<ICanBeAttack> onAttack;

    /// <summary>Hears the attacker, the strength of the blow, what it took, and whether it answered another one.</summary>
    [NotStored] public Action<GameObject, float, float, bool> OnBeAttack;
    [NotStored] public bool dieing;
    public GameObject Model_Blue, Model_Red;
    [NotStored] public CharacterTeam characterTeam;
    public GameObject LifebarGameObject;
    public Image lifebarImage;
    [NotStored] public bool becomeTransparenting;
    public Collider2D selfCollider2D;

    /// <summary>Its place in the squad.</summary>
    [NotStored] public int inTeamIndex;

    /// <summary>Shakes under a blow.</summary>
    public Transform model;
    public SpriteRenderer shadow;
    public ParticleSystem TailGas;
    [NotStored] public bool hitting;

    /// <summary>It has crossed the field, and runs on out of sight.</summary>
    bool isLeaving;

    public Action OnDead { get; set; }
    public Transform selfTransform { get; set; }
    public Team teamColor { get; set; }

    static GameManager game => GameManager.Instance;
    static ObjectPoolManager pools => ObjectPoolManager.Instance;

    bool isBoss => profession is Profession.Boss1 or Profession.Boss2;
    GameObject shownModel => teamColor == Team.Blue ? Model_Blue : Model_Red;

    /// <summary>A swing is still to be seen.</summary>
    public bool attacking => animator != null && animator.GetCurrentState() is { } now && now.IsName("Attack");

    public override void Awake()
    {
        selfTransform = transform;
        animator = GetComponentInChildren<Animator>();
        SetLiftBarActive(false);
    }

    public virtual void Attack()
    {
        // A swing that is still playing makes this call do nothing, so a slow animation lets the
        // soldier miss a volley of his squad.
        if (game.IsGameOver() || IsDead() || animator == null || IsNone(characterTeam.targetTeam) || attacking) return;
        animator.SetTrigger("Attack");
        AudioManager.Instance.PlayAudio(transform, characterAttributes.IsMelee ? MeleeSound : ShotSound, 2);
        // The target names the one to strike: a squad gives its first living soldier, or null when
        // none lives, and a soldier gives himself.
        onAttack?.Invoke(characterTeam.targetTeam.GetBeAttacker());
    }

    public virtual ICanBeAttack GetBeAttacker() => this;
    public virtual bool IsDead() => this == null || characterState == State.Dead;

    public virtual ICanBeAttack BeAttack(GameObject attacker, float atk, bool isCounter, bool skillAttack)
    {
        if (IsDead()) return null;
        if (!hitting && !isBoss && !skillAttack) Shake();
        // Once the game is over a blow may still shake the soldier, but costs no life.
        if (!game.IsGameOver()) Hurt(attacker, atk, isCounter);
        return this;
    }

    void Shake()
    {
        // A shake that was cut short must not leave the model beside its place, since the new one
        // starts from where the model is.
        Tweens.Stop(model, jumpToEnd: true);
        model.localPosition = Vector3.zero;
        hitting = true;
        // Away from the enemy, and back.
        model.TweenPositionAxis(0, model.position.x + 0.05f * transform.right.x, 0.1f).Loop(2, true).OnEnd(() =>
        {
            hitting = false;
            model.localPosition = Vector3.zero;
        });
    }

    void Hurt(GameObject attacker, float atk, bool isCounter)
    {
        ShowOnBody("HitEffect");
        // A blow of 50 against Defense 45 leaves 5 and is raised to 10; one of 2000 against 100
        // leaves 1900 and is cut to 1000.
        float damage = Math.Clamp(atk - characterAttributes.Defense, LeastDamage, MostDamage);
        // Listeners hear of the blow before the life is taken, so a soldier whom it kills can
        // still answer it.
        OnBeAttack?.Invoke(attacker, atk, damage, isCounter);
        SetLiftBarActive(true);
        characterAttributes.CurrentHp -= damage;
        ShowLife();
        if (characterAttributes.CurrentHp <= 0) ChangeState(State.Dead);
    }

    void ShowOnBody(string key)
    {
        GameObject effect = pools.Spawn(key);
        effect.transform.SetParent(model, true);
        effect.transform.localPosition = new Vector3(0, 0.3f, 0);
        // A fallen soldier needs about two seconds to return to his pool, one lying and one
        // fading, so an effect that ends after one is not taken along.
        effect.Delay(1, () => pools.DeSpawn(key, effect));
    }

    void ShowLife() => UpdateLiftBarProgress(characterAttributes.CurrentHp / characterAttributes.MaxHp);

    /// <summary>Readies one that comes from its pool.</summary>
    public void Init(int inTeamIndex)
    {
        this.inTeamIndex = inTeamIndex;
        characterAttributes.CurrentHp = characterAttributes.MaxHp;
        ShowLife();
        transform.localEulerAngles = Vector3.zero;
        becomeTransparenting = dieing = isLeaving = false;
        // Delays left from the last life go with their handler, or they could act on the new one.
        if (TryGetComponent(out DelayEventHandler pending)) DestroyNow(pending);
        if (shadow != null) shadow.color = shade;
        SetColliderActive(true);
        gameObject.AddCompIfNull<AttackBase>().Init();
        // The last life ended with the transparent material, so the normal one has to be put back.
        foreach (SkinnedMeshRenderer mesh in GetComponentsInChildren<SkinnedMeshRenderer>(true)) mesh.sharedMaterial = game.normalMaterial;
    }

    public void SetTeam(Team team)
    {
        ShowWhole();
        // One that keeps its side stops here with its opacity restored; model, bar colour and
        // animator stay as they are.
        if (team == teamColor) return;
        teamColor = team;
        bool isBlue = team == Team.Blue;
        if (lifebarImage != null)
        {
            lifebarImage.fillOrigin = 1;
            lifebarImage.color = isBlue ? new Color(0, 1, 0) : new Color(1, 0, 0);
        }
        Model_Blue.SetActive(isBlue);
        Model_Red.SetActive(!isBlue);
        // This search passes over inactive children, so it must follow the switch of models to
        // find the animator of the one now shown.
        animator = GetComponentInChildren<Animator>();
    }

    void ShowWhole()
    {
        foreach (SkinnedMeshRenderer mesh in GetComponentsInChildren<SkinnedMeshRenderer>(true)) mesh.material.SetFloat(Alpha, 1);
        foreach (SpriteRenderer picture in shownModel.GetComponentsInChildren<SpriteRenderer>(true)) picture.color = picture.color with { a = 1 };
    }

    public void ChangeState(State state)
    {
        // A destroyed object equals null, so late calls end here. A state already held is ignored,
        // so a second fatal blow does not start the death again.
        if (this == null || state == characterState) return;
        characterState = state;
        if (state == State.Dead)
        {
            ShowTailGas(false);
            Dead();
        }
        else if (state != State.Null)
        {
            if (animator != null) animator.SetBool("Run", state == State.Run);
            if (state == State.Run) ShowTailGas(true);
        }
    }

    void ShowTailGas(bool runs)
    {
        if (TailGas == null) return;
        if (!runs) TailGas.Stop();
        TailGas.gameObject.SetActive(runs);
        // Play has to follow the activation, since a particle system does not run on an inactive
        // object.
        if (runs) TailGas.Play();
    }

    public void RestoreBloodVolume(float addHp)
    {
        SetLiftBarActive(true);
        if (!IsDead() && characterAttributes.CurrentHp < characterAttributes.MaxHp) ShowOnBody("TherapeuticEffect");
        // Life stops at MaxHp: 90 of 100 healed by 30 ends at 100.
        characterAttributes.CurrentHp = Math.Clamp(characterAttributes.CurrentHp + addHp, 0, characterAttributes.MaxHp);
        ShowLife();
    }

    /// <summary>It goes by itself when no blow follows.</summary>
    public void SetLiftBarActive(bool active)
    {
        if (LifebarGameObject == null || lifebarImage == null) return;
        // The bar stays hidden while the soldier fades, when he is dead, and when the list of
        // enemies is empty.
        bool isShown = active && !becomeTransparenting && !IsDead() && EnemyManager.Instance.currentEnemys.Count > 0;
        LifebarGameObject.SetActive(isShown);
        if (isShown) LifebarGameObject.Delay(BarSeconds, () => LifebarGameObject.SetActive(false));
    }

    public void UpdateLiftBarProgress(float rate)
    {
        if (lifebarImage == null) return;
        // The earlier fill has to end first, or two tweens would pull at the same bar.
        Tweens.Stop(lifebarImage, jumpToEnd: true);
        lifebarImage.TweenFill(rate, 0.2f);
    }

    public void SetColliderActive(bool active)
    {
        if (selfCollider2D != null) selfCollider2D.enabled = active;
    }

    /// <summary>Ends like a fall for all others, but is none to look at.</summary>
    public void Leave()
    {
        // Must be set before the change of state, which runs straight into Dead, where it chooses
        // between running on and the death animation.
        isLeaving = true;
        ChangeState(State.Dead);
    }

    public void Dead()
    {
        // Dead can also be called directly, past the check in ChangeState; this flag holds until
        // GoBack or Init clears it.
        if (dieing) return;
        if (isLeaving) transform.TweenPositionAxis(0, transform.position.x + LeaveMetres, FadeSeconds).Ease(Ease.Linear);
        else if (animator != null) animator.SetTrigger("Die");
        dieing = true;
        UpdateLiftBarProgress(0);
        if (isBoss) AudioManager.Instance.PlayAudio(transform, Chance.Range(FirstGroan, GroanAfterLast), 2);
        // The listeners are kept for the next life, so those added once in Start hear every death.
        // Whoever subscribes for one life only has to unsubscribe.
        OnDead?.Invoke();
        this.Delay(1, BecomeTransparent);
        SetColliderActive(false);
        if (teamColor == Team.Red)
        {
            UIManager.Instance.TryGetPanel(out VictoryPanel victory, true);
            victory.AddOneCoin(transform.position.x, transform.position.y);
        }
        SetLiftBarActive(false);
    }

    /// <summary>Fades, and goes back to its pool.</summary>
    public void BecomeTransparent()
    {
        if (becomeTransparenting) return;
        SetLiftBarActive(false);
        becomeTransparenting = true;
        foreach (SkinnedMeshRenderer mesh in GetComponentsInChildren<SkinnedMeshRenderer>(true))
        {
            // The swap comes first: mesh.material then makes a copy of the transparent material
            // for this mesh alone, so the fade does not touch other soldiers.
            mesh.sharedMaterial = game.TransparentMaterial;
            mesh.material.TweenFloat(Alpha, 0, FadeSeconds);
        }
        if (shadow != null) shadow.TweenAlpha(0, FadeSeconds);
        foreach (SpriteRenderer picture in shownModel.GetComponentsInChildren<SpriteRenderer>(true)) picture.TweenAlpha(0, FadeSeconds);
        this.NewDelay(FadeSeconds, GoBack);
    }

    void GoBack()
    {
        if (shadow != null) shadow.color = shadeWhenFaded;
        becomeTransparenting = false;
        StopTasks();
        // Null ends the state Dead, so IsDead no longer holds it back; it starts no animation and
        // no exhaust.
        ChangeState(State.Null);
        if (animator != null) animator.CrossFade("Idle", 0);
        UpdateLiftBarProgress(1);
        dieing = false;
        // The key must be built just as CharacterTeam builds it for Spawn, or the soldier would go
        // to another pool than the one he came from.
        pools.DeSpawn("Character_" + profession, gameObject, true);
        ShowWhole();
    }

    public void UpdateState() { }
}
