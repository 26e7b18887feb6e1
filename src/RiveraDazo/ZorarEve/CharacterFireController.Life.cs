/*
 * Takes a fighter through hits, healing, death and return. BeAttack turns away hits from the
 * fighter's own team and hands the rest to ReduceHp, which shows the hit, lowers hp and calls Die
 * at 0. Die switches the object off and leaves a burst and splats; Resurrection puts it back at
 * its first place with full health. The flag swimming, set by the diving half of the class, makes
 * ReduceHp do nothing.
 */
namespace ZorarEve;

partial class CharacterFireController
{
    /// <summary>In the first level the player is spared from here on.</summary>
    const int Spared = 20;

    /// <summary>Metres of a splat where somebody died.</summary>
    const float DeathSplat = 2;

    const int DeathSplats = 4;

    static readonly Color flash = Color.green;

    /// <summary>
    /// onHit comes after ReduceHp, so with a deadly hit its listeners hear of it after those of
    /// onDie.
    /// </summary>
    public void BeAttack(int attackerTeamIndex, OneAttack oneAttack)
    {
        if (attackerTeamIndex == characterTeamIndex) return;
        ReduceHp(oneAttack);
        // Kept: a diver feels the hit that costs him nothing.
        onHit?.Invoke();
    }

    /// <summary>
    /// Keeps hp between 0 and maxHp, so a heal may overshoot: 90 of 100 plus 20 gives 100. It does
    /// not call Die, even at 0.
    /// </summary>
    public void AddHp(int number)
    {
        hp = Math.Clamp(hp + number, 0, maxHp);
        ShowHp();
    }

    /// <summary>
    /// The cast keeps the share from being a whole-number division, which would give 0 for 75 of
    /// 100.
    /// </summary>
    void ShowHp() => characterUi.ChangeHp((float)hp / maxHp, hp);

    public void ReduceHp(OneAttack oneAttack)
    {
        if (manager.IsPauseGame() || swimming) return;
        ScaleTween();
        // A further hit while the face is hurt starts no second timer; the face turns back one
        // second after the first.
        if (characterFace.currentFace == CharacterFace.Normal)
        {
            characterFace.ChangeFace(CharacterFace.Hurt);
            characterFace.Delay(1, () => characterFace.ChangeFace(CharacterFace.Normal));
        }
        // Tested before the hit is taken off, and after flash and face have shown: at 25 an ATK of
        // 10 still leaves 15, and the next hit costs nothing.
        if (manager.IsTutorialLevel && manager.player == this && hp <= Spared) return;
        hp = Math.Clamp(hp - oneAttack.ATK, 0, maxHp);
        ShowHp();
        if (hp < 1) Die(oneAttack);
    }

    /// <summary>The flash of a hit. Two hits within it show one.</summary>
    public void ScaleTween()
    {
        if (hitTweening) return;
        hitTweening = true;
        AudioManager.Instance.PlayAudio(transform, AudioManager.Hit, 0.5f);
        ShowOutline(flash);
        // Full size first, so that the punch of 8% is measured from 1.
        model.localScale = Vector3.one;
        model.PunchScale(model.localScale * 0.08f, 0.1f).OnEnd(() =>
        {
            hitTweening = false;
            ShowOutline(Color.black);
        });
    }

    void ShowOutline(Color color)
    {
        // Read first, so that the block goes back with its other values and just the outline
        // changed.
        characterRenderer.GetBlock(hitmaterialPropertyBlock);
        hitmaterialPropertyBlock.SetColor("_OutlineColor", color);
        characterRenderer.SetBlock(hitmaterialPropertyBlock);
    }

    public void Die(OneAttack oneAttack)
    {
        if (isDie) return;
        // Without a BeAttacker the death is not announced. The killer may be null, as when the
        // attacker has no CharacterFireController.
        if (oneAttack.BeAttacker != null)
        {
            CharacterFireController killer = oneAttack.Attacker != null ? oneAttack.Attacker.GetComponent<CharacterFireController>() : null;
            UIManager.Instance.gamePanel.ShowOneKillNotification(killer, this);
        }
        gameObject.SetActive(false);
        // Listeners find the object already inactive, but isDie still false.
        onDie?.Invoke();
        isDie = true;
        AudioManager.Instance.PlayAudio(transform, AudioManager.Death, 1);

        GameObject burst = ObjectPoolManager.Instance.Spawn(ObjectPoolKey.CharacterDieEffect);
        burst.transform.position = transform.position + Vector3.up * 0.5f;
        var animation = burst.GetComponentInChildren<MeshAnimator>();
        animation.Init(characterTeamIndex);
        animation.OnPlayComplete = () => ObjectPoolManager.Instance.DeSpawn(ObjectPoolKey.CharacterDieEffect, burst);

        // A copy, so that the larger scale does not stay with the fighter's own spray. The search
        // must include inactive objects, since this one has just been switched off.
        var brush = new Brush();
        brush.CopyBrush(GetComponentInChildren<ParticlePainter>(true).brush);
        brush.splatScale = DeathSplat;
        for (int i = 0; i < DeathSplats; i++) PaintTarget.PaintRay(new Ray(transform.position + Vector3.up, Vector3.down), brush);
        animation.Play();
    }

    /// <summary>Back to where the level began for it.</summary>
    public void Resurrection()
    {
        if (manager.IsPauseGame()) return;
        transform.SetPose(initialPosition, initialRotation);
        // The way from the place of death is none that anybody walked.
        lastPos = initialPosition;
        model.localRotation = Rotation.identity;
        // Adding maxHp fills up from whatever is left, as AddHp cuts off the excess.
        AddHp(maxHp);
        gameObject.SetActive(true);
        onResurrection?.Invoke();
        // Cleared after onResurrection, whose listeners therefore still see isDie as it was.
        isDie = isCreatWaterSplashedInAllDirections = swimming = nearIsHaveEnemy = false;
        characterUi.Init(characterTeamIndex, characterName);
        characterUi.ChangeHp(1, hp);
        _particleSystem.Play();
    }
}
