/*
 * Decides what happens when a mouth meets something, then moves and counts what is eaten.
 * ONTriggerEnter sorts the contact: a smaller fish goes to EatEnemy, a pickup to EatGrade, a prop
 * to UseSkill, whose magnet shares Pull with LevelUpSkill. Gains go through UpdateFishValue, which
 * may start a growth, so code after that call must expect isLevelUp to have changed. The flags
 * isEating, isBiting and isBeingEat are set before the tweens begin, so that other contacts in the
 * meantime find the fish taken.
 */
namespace RiveraDazo.ZadeDud.EatFish;

public partial class CEatFishFish
{
    /// <summary>What these colliders meet is not bitten: they belong to mouths, and to what a hunter sees.</summary>
    const string Sight = "SearchRange", Mouth = "moutht1";
    const float MouthTime = 1, BiteEffect = 1.2f, CountAfter = 0.5f, PullTime = 1, MagnetTime = 1;

    /// <summary>
    /// The pending closing of the mouth; a new approach stops it and starts it afresh.
    /// </summary>
    Tween closing;

    /// <summary>It bites a fish right now; isEating is also set by a magnet.</summary>
    bool isBiting;

    /// <summary>Its mouth has met something.</summary>
    public void ONTriggerEnter(Collider2D collider)
    {
        // The collider may sit on a child, so its owner is sought upwards. Equal numbers do not
        // bite: 5 against 5 does nothing, 5 against 4 eats.
        CEatFishFish fish = collider.GetComponentInParent<CEatFishFish>();
        if (fish != null && collider.name is not (Sight or Mouth) && fish.fishValue < fishValue)
        {
            Log.Info(fish.name + "被吃");
            EatEnemy(fish);
        }
        // An enemy gets only little fish; the other pickups and the props are left to the player.
        CEatFishGrade grade = collider.GetComponentInParent<CEatFishGrade>();
        if (grade != null && (isPlayer || grade.gradeType == EGradeType.LittleFish)) EatGrade(grade);
        CProps props = collider.GetComponentInParent<CProps>();
        if (props != null && isPlayer) UseSkill(props);
    }

    public void EatEnemy(CEatFishFish enemy)
    {
        if (enemy.FishType == EFishType.Boss && FishType == EFishType.NormalEnemy) return;
        // Several mouths may meet in one step: nobody is eaten twice, or while he bites himself.
        if (isBeingEat || enemy.isBeingEat || enemy.isBiting) return;
        // Set before anything moves, as the guard above reads these flags when the next mouth
        // arrives.
        isEating = isBiting = enemy.isBeingEat = true;
        if (referee.isInTut) referee.StepTut();
        OnStartEat();
        enemy.Yield();
        SetAllCollider(gameObject, false);
        // A dash still running would pull the eater's position away from the meeting point.
        StopSprint();

        // They meet on the way, each as far along as it is quick. Two that stand still snap at once.
        Vector3 way = enemy.transform.position - transform.position;
        // Both arrive together because the way is shared by speed. With 6 between them and speeds
        // 2 and 1, time is 2 and the meeting lies 4 from the eater. If both speeds are 0, the
        // division is skipped, time is 0 and the eater stays in place.
        float sum = speed + enemy.speed, time = sum > 0 ? way.magnitude / sum : 0;
        Vector3 meeting = transform.position + way * (sum > 0 ? speed / sum : 0), turned = enemy.transform.eulerAngles;
        // The prey takes the eater's tilt, mirrored when they face opposite ways: 30 stays 30 side
        // by side, and becomes -30 head on.
        float turn = transform.eulerAngles.z * (Vector3.Angle(transform.right, enemy.transform.right) < 90 ? 1 : -1);
        Tweens.Sequence().Insert(0, enemy.transform.TweenPosition(meeting, time))
            .Insert(0, enemy.transform.TweenRotation(new Vector3(turned.x, turned.y, turn), time))
            .Insert(0, enemy.transform.TweenScale(new Vector3(0.5f, 0.5f, 1), time)).TiedTo(enemy.gameObject);
        Tweens.Sequence().Append(transform.TweenPosition(meeting, time)).OnUpdate(OnEat).OnEnd(() => Swallow(enemy)).TiedTo(gameObject);
    }

    void StopSprint() { if (TryGetComponent(out CEatFishAI hunter)) hunter.StopSprint(); }

    /// <summary>It is about to be eaten: it lies behind, and its number would cover that of the eater.</summary>
    void Yield()
    {
        StopSprint();
        SetAllSpriteOrder(gameObject, Behind);
        SetAllCollider(gameObject, false);
        HideUI();
    }

    /// <summary>
    /// Ends the bite. The boss's number is not added, so eating him starts no growth; any other
    /// prey is, so 5 that eats 3 becomes 8. If that starts a growth, Wake is left to the growth's
    /// end.
    /// </summary>
    void Swallow(CEatFishFish enemy)
    {
        OnExitEat();
        isEating = isBiting = false;
        if (enemy.FishType != EFishType.Boss) UpdateFishValue(fishValue + enemy.fishValue);
        // While it grows, nobody touches it.
        if (!isLevelUp) Wake();
        Log.Info(enemy.name + "死亡");
        enemy.Dead();
    }

    /// <summary>
    /// Multipliers and sums count at once: with 6 and a gradeValue of 3, GradeChen gives 18 and
    /// GradeJia 9. Little fish only wait in listLittleFish until CountLittleFish runs.
    /// </summary>
    public void EatGrade(CEatFishGrade grade)
    {
        // Off first, so that a second collider of the mouth cannot take the same pickup again.
        SetAllCollider(grade.gameObject, false);
        switch (grade.gradeType)
        {
            case EGradeType.GradeChen: Take(fishValue * grade.gradeValue); break;
            case EGradeType.GradeJia: Take(fishValue + grade.gradeValue); break;
            case EGradeType.LittleFish: listLittleFish.Add(grade); break;
        }
        // While the gulp animation runs, its own timer does the counting. Otherwise each pickup
        // starts a timer; the first to run out empties the list, and later ones find nothing.
        if (!isEatingAnim) Tweens.Later(CountAfter, CountLittleFish).TiedTo(gameObject);

        void Take(int value)
        {
            Managers.Feel(HapticType.MediumImpact);
            Managers.Play("Bubble_Get_Score");
            UpdateFishValue(value);
            grade.Dead();
        }
    }

    void CountLittleFish()
    {
        // Copied and cleared before counting, since UpdateFishValue can set off a growth; a little
        // fish is thus never counted twice.
        CEatFishGrade[] eaten = [.. listLittleFish];
        listLittleFish.Clear();
        foreach (CEatFishGrade one in eaten)
        {
            UpdateFishValue(fishValue + one.gradeValue);
            one.Dead();
        }
    }

    /// <summary>The player opens his mouth for what comes near.</summary>
    public void ONPreTriggerEnter(Collider2D collider)
    {
        // One gulp at a time: further little fish that come near while it runs neither restart nor
        // lengthen it.
        if (collider.TryGetComponent(out CEatFishGrade grade) && grade.gradeType == EGradeType.LittleFish && !isEatingAnim && !isEating)
        {
            isEatingAnim = true;
            OnStartEatGrade();
            Tweens.Later(animTime, () =>
            {
                OnEndEatGrade();
                CountLittleFish();
                isEatingAnim = false;
            }).TiedTo(gameObject);
        }
        if (!collider.TryGetComponent(out CEatFishFish fish) || fish.FishType != EFishType.NormalEnemy) return;
        OnStartEat();
        // The mouth closes one second after the last enemy came near: with approaches at 0 and 0.6
        // seconds, it closes at 1.6.
        closing?.Stop();
        closing = Tweens.Later(MouthTime, OnExitEat).TiedTo(gameObject);
    }

    public void UseSkill(CProps props)
    {
        SetAllCollider(props.gameObject, false);
        isEating = true;
        transform.right = Vector3.right;
        if (props.propsType == EPropsType.Magnet)
        {
            Managers.Feel(HapticType.MediumImpact);
            Managers.Play("magnetAttract");
            Managers.effects.PlayVfxForAWhile("EF_ZadeDud_EatFish_Magnet", 0.8f, transform.position, Rotation.identity);
            // The cast throws unless a prop of type Magnet really is a CMagnet.
            Pull(((CMagnet)props).skillRange);
        }
        // isBiting is read when the timer runs out, not now, so a bite still under way then keeps
        // isEating set.
        Tweens.Later(MagnetTime, () => isEating = isBiting).TiedTo(gameObject);
        props.Dead();
    }

    public void LevelUpSkill(float range)
    {
        transform.right = Vector3.right;
        Pull(range);
    }

    /// <summary>All pickups around, and all smaller fish, come into its mouth.</summary>
    void Pull(float range)
    {
        // A fish or pickup may have several colliders in the circle; the lists keep it to one
        // entry each.
        var pickups = new List<CEatFishGrade>();
        var fish = new List<CEatFishFish>();
        foreach (Collider2D one in Physics2D.Overlap(Probe2D.Circle(transform.position, range)))
        {
            CEatFishGrade pickup = one.GetComponentInParent<CEatFishGrade>();
            if (pickup != null && !pickups.Contains(pickup))
            {
                SetAllCollider(pickup.gameObject, false);
                pickups.Add(pickup);
            }
            CEatFishFish other = one.GetComponentInParent<CEatFishFish>();
            if (other != null && other != this && !fish.Contains(other)) fish.Add(other);
        }
        // The target is where the eater is now; the pickups do not follow if it moves on.
        foreach (CEatFishGrade pickup in pickups)
            pickup.transform.TweenPosition(transform.position, PullTime).OnEnd(() =>
            {
                // Waiting little fish count before this pickup does, which matters for a
                // multiplier: 10 with 2 waiting, doubled, gives 24 and not 22.
                CountLittleFish();
                EatGrade(pickup);
            });
        foreach (CEatFishFish other in fish)
        {
            // Compared with the number held at the start of the pull, as the pulled pickups count
            // only on arrival.
            if (other.fishValue >= fishValue || other.isBeingEat || other.isBiting) continue;
            // Marked at once, so that EatEnemy refuses it while it is drawn in.
            other.isBeingEat = true;
            other.Yield();
            other.transform.TweenScale(new Vector3(0.1f, 0.1f, 1), PullTime);
            other.transform.TweenPosition(transform.position, PullTime).OnEnd(() =>
            {
                UpdateFishValue(fishValue + other.fishValue);
                other.Dead();
            });
        }
    }

    /// <summary>After the boss: it swells, turns somersaults, and nobody can spoil it.</summary>
    public void Feast()
    {
        canMove = false;
        SetAllCollider(gameObject, false);
        transform.TweenPosition(new Vector3(Managers.cameras.follower.transform.position.x, 1, 0), 0.8f).Ease(Ease.QuadOut);
        _skeletonMecanim.transform.TweenScale(BaseScale * 1.7f, 0.6f).Ease(Ease.BackOut);
        // The turns start at 0.5, 1.5 and 2.5 seconds and take 0.7 each, so they do not overlap
        // and the last ends at 3.2.
        for (int i = 0; i < 3; i++)
            Tweens.Later(0.5f + i, () =>
            {
                Managers.Play("Bubble_plip");
                Managers.effects.PlayVfxForAWhile("ZadeDud_Bubble_chiyu", BiteEffect, transform.position, Rotation.identity);
                // It may have grown into another body meanwhile.
                _skeletonMecanim.transform.TweenLocalRotation(new Vector3(0, 0, 360), 0.7f, Turning.Added).Ease(Ease.QuadInOut);
            }).TiedTo(gameObject);
    }

    void OnStartEatGrade()
    {
        if (!isPlayer) return;
        Log.Info("开始吃分数");
        Gulp(true);
    }

    void OnEndEatGrade()
    {
        if (!isPlayer) return;
        Log.Info("结束吃分数");
        Gulp(false);
    }

    void Gulp(bool isOn)
    {
        _currentAnimator.SetBool(IsEatGrade, isOn);
        _currentAnimator.SetBool(Open, isOn);
        _currentAnimator.Play("Switch");
    }

    void OnStartEat()
    {
        if (isPlayer)
        {
            Managers.Play("Bubble_EatFish");
            Managers.Feel(HapticType.MediumImpact);
        }
        _currentAnimator.SetBool(Open, true);
    }

    void OnEat() { }

    void OnExitEat()
    {
        _currentAnimator.SetBool(Open, false);
        // A fish without a mouth trigger closes without the effect.
        if (eatTrigger2D != null) Managers.effects.PlayVfxForAWhile("ZadeDud_Bubble_chiyu", BiteEffect, eatTrigger2D.transform.position, Rotation.identity);
    }
}
