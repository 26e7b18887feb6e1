/*
 * Leads one squad from the pool until it goes back. SetCharacterNumber or CreatOneCharacter has to
 * fill it first: Prepare sets attributes, side and timer, and AddCharacter brings in the soldiers.
 * Then Update drops the fallen, acts on the present state through UpdateState, and lets Next
 * choose the state for the following frame. ChangeState passes each new state on to the soldiers,
 * and Dead leads to Die, which lets go of them and returns the squad. A blow at the squad is
 * handed to one living soldier.
 */
namespace ZoraVurEzororu;

/// <summary>A squad: it marches along its row, stands before what it meets, and strikes as one.</summary>
public class CharacterTeam : Component, ICanAttack, ICanBeAttack
{
    /// <summary>
    /// A mask, not a layer number: only bit 13 is set, which makes 8192, so the ray in FindTarget
    /// meets colliders on layer 13 alone.
    /// </summary>
    const int Squads = 1 << 13;

    /// <summary>The middle of the orders in which its soldiers are drawn. The dark layer lies above them all.</summary>
    const int Front = 5;

    /// <summary>Pixels before the right edge of the screen where the player's squads leave the field.</summary>
    const float Edge = 40;

    /// <summary>Seconds from the first stand to the first blow, and the least between two.</summary>
    const float FirstBlow = 0.1f, LeastInterval = 0.2f;

    /// <summary>Of the enemy's share in what is added to all.</summary>
    const float RedShare = 0.9f;

    /// <summary>Metres a second, more each second, once a wave is beaten.</summary>
    const float Hurry = 3;

    [NotStored] public Profession profession;
    [NotStored] public CharacterAttributes CharacterAttributes;

    /// <summary>Those alive.</summary>
    [NotStored] public List<CharacterBase> CharacterBaseList = new();

    /// <summary>Where they stand.</summary>
    public List<Transform> creatCharacterPos = new();
    [NotStored] public TeamState teamState;
    [NotStored] public YTriggerInterval triggerInterval;
    [NotStored] public ICanBeAttack targetTeam;
    [NotStored] public bool isInCamera;
    public Collider2D selfCollider2D;

    public Action OnDead { get; set; }
    public Transform selfTransform { get; set; }
    public Team teamColor { get; set; }

    static GameManager game => GameManager.Instance;
    static ObjectPoolManager pools => ObjectPoolManager.Instance;

    /// <summary>
    /// Blue marches to the right and red to the left; any other side stands still.
    /// </summary>
    float ahead => teamColor switch { Team.Blue => 1, Team.Red => -1, _ => 0 };

    public override void Awake() => selfTransform = transform;

    /// <summary>Fills one that comes from the pool.</summary>
    public void SetCharacterNumber(Team team, Profession profession, int number)
    {
        Prepare(team, profession);
        // The index also picks the place, so number must not be greater than the count of
        // creatCharacterPos.
        for (int i = 0; i < number; i++) AddCharacter(i);
    }

    /// <summary>The same with a single soldier at one of the places.</summary>
    public void CreatOneCharacter(Team team, Profession profession, int posIndex)
    {
        Prepare(team, profession);
        CharacterBase one = AddCharacter(posIndex);
        if (profession == Profession.Boss1) Log.Info(one.characterAttributes.MaxHp);
    }

    void Prepare(Team team, Profession profession)
    {
        // All figures are drawn looking left.
        transform.localEulerAngles = new Vector3(0, team == Team.Blue ? 180 : 0, 0);
        targetTeam = null;
        selfCollider2D.enabled = true;
        // Soldiers left from an earlier filling go back under their own profession, which may
        // differ from the new one.
        foreach (CharacterBase left in CharacterBaseList) pools.DeSpawn("Character_" + left.profession, left.gameObject, true);
        CharacterBaseList.Clear();
        characterAttributesCSVType row = CSVManager.Instance.characterAttributesCSVType.FindLast(row => row.Profession == profession);
        // The last row of the profession counts; if there is none, CharacterAttributes stays as it
        // was.
        if (row is not null) CharacterAttributes = Raised(row, team);
        // The list is empty here, so this reaches no soldier; AddCharacter sets each one to Run
        // itself.
        ChangeState(TeamState.Move);
        // With an interval of 1.5 the timer starts at 1.4. Only Fight moves it on, so the march
        // does not use up the rest.
        triggerInterval = new YTriggerInterval { TriggerInterval = CharacterAttributes.AtkInterval, CurrentTime = CharacterAttributes.AtkInterval - FirstBlow };
        (this.profession, teamColor) = (profession, team);
    }

    static CharacterAttributes Raised(characterAttributesCSVType row, Team team)
    {
        HeightenManager raises = HeightenManager.Instance;
        CharacterAttributes all = raises.allCharacterAttributesHeighten;
        // A reach of exactly 1 still counts as melee.
        CharacterAttributes kind = row.AttackDistance <= 1 ? raises.meleeCharacterAttributesHeighten : raises.longCharacterAttributesHeighten;
        // A raise of 10 for all gives red 9 and blue 10; the raise by kind is added in full to
        // both.
        float share = team == Team.Red ? RedShare : 1;
        return new CharacterAttributes
        {
            MaxHp = row.MaxHp + all.MaxHp * share + kind.MaxHp,
            ATK = row.ATK + all.ATK * share + kind.ATK,
            Defense = row.Defense + all.Defense * share + kind.Defense,
            MoveSpeed = row.MoveSpeed + all.MoveSpeed * share + kind.MoveSpeed,
            AtkInterval = row.AtkInterval + all.AtkInterval * share + kind.AtkInterval,
            AttackDistance = row.AttackDistance + all.AttackDistance * share + kind.AttackDistance,
        };
    }

    CharacterBase AddCharacter(int place)
    {
        var one = pools.Spawn("Character_" + profession).GetComponent<CharacterBase>();
        one.transform.SetParent(transform, true);
        one.transform.position = creatCharacterPos[place].position;
        one.transform.rotation = Rotation.identity;
        one.SetTeam(teamColor);
        one.ChangeState(State.Run);
        one.characterTeam = this;
        // Has to come before Init, which fills the life from MaxHp.
        one.characterAttributes = CharacterAttributes;
        one.Init(place);
        // Who stands lower stands before the others.
        one.GetComponentInChildren<SortingGroup>().sortingOrder = Front - (int)MathF.Round(creatCharacterPos[place].localPosition.y * 10);
        CharacterBaseList.Add(one);
        return one;
    }

    public override void Update()
    {
        // The gain adds up from frame to frame: two seconds after the wave the squad is faster by
        // 6.
        if (game.gameState == GameState.WaveComplete && CharacterBaseList.Count > 0) CharacterAttributes.MoveSpeed += Hurry * Clock.deltaTime;
        if (game.IsGameOver() || teamState == TeamState.Dead) return;
        float x = game.mainCamera.WorldToScreenPoint(transform.position).x;
        if (teamColor == Team.Blue)
        {
            isInCamera = true;
            // On a screen 1920 pixels wide, a blue squad leaves once its middle is past 1880.
            if (x > Screen.width - Edge)
            {
                // The soldiers must leave before the squad's state changes. ChangeState then finds
                // them dead already and passes over them, so they run on instead of falling.
                foreach (CharacterBase one in CharacterBaseList) one.Leave();
                ChangeState(TeamState.Dead);
                return;
            }
        }
        else if (teamColor == Team.Red)
        {
            isInCamera = x <= Screen.width;
            // While a red squad is still beyond the right edge its colliders are off, so no ray
            // can find it as a target.
            SetColliderActive(isInCamera);
        }
        // FindAll returns a list of its own, so the loop may remove from CharacterBaseList.
        foreach (CharacterBase gone in CharacterBaseList.FindAll(one => one.IsDead()))
        {
            CharacterBaseList.Remove(gone);
            if (gone != null) LeaveBehind(gone);
        }
        UpdateState();
        ChangeState(Next());
    }

    /// <summary>It ends where it lies.</summary>
    static void LeaveBehind(Component one) => one.transform.SetParent(GandryCopy.level.transform, true);

    TeamState Next()
    {
        if (CharacterBaseList.Count == 0) return TeamState.Dead;
        // A dead target is dropped before the search, so the squad can find the next one in the
        // same frame and need not march in between.
        if (targetTeam is not null && targetTeam.IsDead()) TargetDead();
        if (targetTeam is null) FindTarget();
        // Comes after the search on purpose: a squad out of sight gives up even what it has just
        // found, and marches on.
        if (!isInCamera) TargetDead();
        return targetTeam is null ? TeamState.Move : TeamState.Battle;
    }

    /// <summary>The nearest enemy in its own row.</summary>
    void FindTarget()
    {
        float best = float.MaxValue;
        ICanBeAttack nearest = null;
        foreach (RayHit2D hit in Physics2D.RaycastAll(transform.position, new Vector2(teamColor == Team.Blue ? 1 : -1, 0), CharacterAttributes.AttackDistance, Squads))
        {
            if (!hit.collider.TryGetComponent(out ICanBeAttack found) || found.IsDead() || found.teamColor == teamColor) continue;
            float distance = Math.Abs(hit.point.x - transform.position.x);
            // Measured along x to the edge of the collider that was hit, and the limit itself is
            // out: with a reach of 5, a hit at 5 does not count.
            if (distance >= best || distance >= CharacterAttributes.AttackDistance) continue;
            (nearest, best) = (found, distance);
        }
        if (nearest is null) return;
        targetTeam = nearest;
        // The target is let go as soon as it falls. TargetDead also takes this listener off, so a
        // target should be given up through it.
        nearest.OnDead += TargetDead;
    }

    public void AllCharacterDie() => ChangeState(TeamState.Dead);

    public void ChangeState(TeamState state)
    {
        if (state == teamState) return;
        // Set before anyone is told, so whoever asks IsDead while Die runs hears that the squad
        // has fallen.
        teamState = state;
        switch (state)
        {
            case TeamState.Move: ChangeCharacters(State.Run); break;
            case TeamState.Battle: ChangeCharacters(State.Battle); break;
            case TeamState.Dead: Die(); break;
            default: throw new ArgumentOutOfRangeException(nameof(teamState));
        }
    }

    void ChangeCharacters(State state)
    {
        foreach (CharacterBase one in CharacterBaseList) one.ChangeState(state);
    }

    void Die()
    {
        // The soldiers have to fall while they are still in the list. They are then moved out of
        // the squad, since they need time to fade and the squad goes back at once.
        ChangeCharacters(State.Dead);
        // Also what they have shot: the pool would show it again.
        for (int i = transform.childCount - 1; i >= 0; i--)
            if (transform.GetChild(i) is var one && !creatCharacterPos.Contains(one)) LeaveBehind(one);
        CharacterBaseList.Clear();
        // A target that lives on would otherwise still call this squad after its return to the
        // pool.
        TargetDead();
        // The list is empty by now, so this switches only the squad's own collider; the soldiers
        // turned theirs off in Dead.
        SetColliderActive(false);
        // The listeners are taken aside and the field is cleared before the call, so none is
        // carried into the squad's next life, and one that unsubscribes meanwhile, as TargetDead
        // does, does not disturb the round.
        Action heard = OnDead;
        OnDead = null;
        heard?.Invoke();
        pools.DeSpawn("CharacterTeam", gameObject, true);
    }

    /// <summary>It is no longer the target, dead or not.</summary>
    public void TargetDead()
    {
        if (targetTeam is null) return;
        targetTeam.OnDead -= TargetDead;
        targetTeam = null;
    }

    public void SetColliderActive(bool active)
    {
        // Only the squad's own collider is compared, so the soldiers' must agree with it; Prepare
        // and the soldiers' Init switch both on.
        if (selfCollider2D.enabled == active) return;
        selfCollider2D.enabled = active;
        foreach (CharacterBase one in CharacterBaseList) one.SetColliderActive(active);
    }

    public void UpdateState()
    {
        if (teamState == TeamState.Dead) SetColliderActive(false);
        else if (teamState == TeamState.Battle) Fight();
        // Whoever still swings holds the others back.
        else if (!CharacterBaseList.Exists(one => one.attacking)) transform.position += new Vector3(ahead * Clock.deltaTime * game.YTimeScale * CharacterAttributes.MoveSpeed, 0, 0);
    }

    void Fight()
    {
        // Taken anew each frame, so a changed interval counts at once; one of 0.05 is raised to
        // 0.2.
        triggerInterval.TriggerInterval = Math.Max(LeastInterval, CharacterAttributes.AtkInterval);
        triggerInterval.YUpdate();
        if (!triggerInterval.CanTrigger()) return;
        triggerInterval.Trigger();
        Attack();
    }

    /// <summary>One volley.</summary>
    public void Attack()
    {
        foreach (CharacterBase one in CharacterBaseList) one.Attack();
    }

    /// <summary>
    /// The first living soldier in the list takes the blows until he falls, then the next one does.
    /// Null means that nobody lives, and callers have to expect it.
    /// </summary>
    public ICanBeAttack GetBeAttacker() => CharacterBaseList.Find(one => !one.IsDead());

    public ICanBeAttack BeAttack(GameObject attacker, float atk, bool isCounter, bool skillAttack) =>
        teamState == TeamState.Dead ? null : GetBeAttacker()?.BeAttack(attacker, atk, isCounter, false);

    public bool IsDead() => this == null || teamState == TeamState.Dead;
}
