using RiveraDazo.ZadeDud.Vorrik;

namespace RiveraDazo.ZadeDud;

public partial class PRBaseFish
{
    const float EatTime = 1, ShrinkAfter = 0.2f, Shrunk = 0.2f, Bite = 0.5f, Steep = 0.5f, Turning = 0.3f, PickupTime = 0.5f;

    /// <summary>Two fish have met. Kept: of two equal ones nobody eats.</summary>
    public void ProgressEat(PRBaseFish other) { if (_data.BasicFight > other._data.BasicFight) Devour(other); }

    /// <summary>Whatever their numbers are.</summary>
    public void Devour(PRBaseFish other)
    {
        if (FishType == FishType.Player)
        {
            other.FlipTo(this);
            // A patrol may come by while he rests: ropes wait until he is back on his point.
            Managers.messages.SendMessage(MessageCenter.PRMessageType.SwitchNode, false);
        }
        else
        {
            FlipTo(other);
            other.PauseMove();
            // A patrol would swim on to its next point, away from its meal.
            Tweens.Stop(transform);
            // The card at the end tells who was larger.
            VorqGame.Instance.goal = _data.currentDisplayFight;
        }
        if (pathMove != null) pathMove.isMoving = false;
        // It may be on its way.
        Tweens.Stop(other.transform);
        currentToEatFish = other;
        other.isPrey = true;
        other.HideFightUI();
        _currentAnimator.SetBool(Open, true);
        _detectFish.gameObject.SetActive(false);
        Eat(other);
    }

    public void Eat(PRBaseFish other)
    {
        isProgressEat = true;
        other.SetDisplayLayer(true);
        SetDisplayLayer(false);
        Vector3 place = other.transform.position;
        bool isHero = FishType == FishType.Player, hasBitten = false;
        if (!isHero)
        {
            float up = place.y - transform.position.y;
            Vector3 angles = transform.eulerAngles;
            if (MathF.Abs(up) > Steep) transform.TweenRotation(new Vector3(angles.x, angles.y, up > 0 ? 90 : -90), Turning);
        }
        other.transform.TweenScale(Shrunk, EatTime).Delay(ShrinkAfter);
        transform.TweenPosition(place, EatTime).OnUpdate(() =>
        {
            if (hasBitten || Vector2.Distance(transform.position, other.transform.position) >= Bite) return;
            hasBitten = true;
            if (isHero)
            {
                Managers.Feel(HapticType.MediumImpact);
                Managers.Play("PullRope_EatFish");
            }
            _currentAnimator.SetBool(Open, false);
        }).OnEnd(() =>
        {
            Managers.effects.PlayVfxForAWhile("ZadeDud_Bubble_chiyu", 1.5f, place, Rotation.identity, Vector3.one * 0.4f);
            other.Die();
            AddFightNum(other._data.BasicFight);
            _detectFish.gameObject.SetActive(true);
            UpdateDisplayFight();
            ResumeMove();
            if (!isHero) Gloat();
        });
    }

    /// <summary>It has eaten the player.</summary>
    void Gloat()
    {
        transform.TweenRotation(new Vector3(0, transform.eulerAngles.y, 0), Turning);
        transform.TweenScale(transform.localScale * 1.7f, 0.7f).Ease(Ease.BackOut);
        _currentAnimator.Play("Switch");
    }

    public void HideFightUI() { if (currentfight != null) currentfight.gameObject.SetActive(false); }
    public void DestroyFightUI() { if (currentfight != null) VorqGame.DestroyVorq(currentfight.gameObject); }

    public void Die()
    {
        isAlive = false;
        DestroyFightUI();
        if (FishType is FishType.Player or FishType.Boss) Managers.messages.SendMessage(GameMessageType.UnitDie, FishType);
        gameObject.SetActive(false);
    }

    /// <summary>He has touched a number.</summary>
    public void HandleItemMsg(Message message)
    {
        var pickup = (ItemStartMsgPackage)message.Body;
        PauseMove();
        transform.TweenPosition(pickup.Pos, PickupTime);
        Managers.Feel(HapticType.SoftImpact);
        if (pickup.type == ItemType.Add)
            Tweens.Later(PickupTime, () =>
            {
                SetFightNum(pickup.Apply(_data.BasicFight));
                UpdateDisplayFight();
                ResumeMove();
            }).TiedTo(gameObject);
    }

    /// <summary>Kept: nothing sends it here.</summary>
    public void ItemDone(Message message) => Tweens.Later(PickupTime, () =>
    {
        if (currentItem != null) currentItem.EndItem();
        currentItem = null;
        ResumeMove();
    }).TiedTo(gameObject);

    /// <summary>Out of the exit, or after the boss: he swells, and lets the bubbles out.</summary>
    public void Feast()
    {
        void Then(float seconds, Action act) => Tweens.Later(seconds, act).TiedTo(gameObject);
        // He may still be on his way into the exit.
        Then(0.6f, () =>
        {
            HideFightUI();
            transform.rotation = Rotation.identity;
            SetDisplayLayer(false);
            transform.TweenPosition(new Vector3(0, 0.5f, 0), 0.8f);
            FishPicture.TweenScale(1, 0.8f);
            transform.TweenScale(3.4f, 0.8f).Ease(Ease.BackOut).OnEnd(() => _currentAnimator.SetBool(Open, true));
        });
        for (int i = 0; i < 4; i++)
            Then(1.5f + i * 0.25f, () =>
            {
                Managers.Play("PullRope_EatFish");
                Managers.effects.PlayVfxForAWhile("ZadeDud_Bubble_chiyu", 1.5f, transform.position + new Vector3(1.4f, 0, 0), Rotation.identity, Vector3.one * 0.6f);
            });
        Then(2.6f, () => _currentAnimator.SetBool(Open, false));
    }
}
