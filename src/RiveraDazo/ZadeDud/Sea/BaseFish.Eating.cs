/*
 * Plays out how one fish eats another, and the burp after the boss. ProgressEat compares the
 * numbers and calls Devour, which switches both fish to eating and opens the mouth; Eat then
 * starts the tweens and returns at once. What follows from the meal, such as the death, the new
 * number and moving again, waits for the end of the approach.
 */
namespace RiveraDazo.ZadeDud;

public partial class BaseFish
{
    const float EatTime = 1, ShrinkAfter = 0.2f, Shrunk = 0.2f, Bite = 0.5f;

    /// <summary>Two fish have met. Kept: of two equal ones nobody eats, and they do not notice each other again until they have met somebody else.</summary>
    public void ProgressEat(BaseFish otherFish) { if (_data.BasicFight > otherFish._data.BasicFight) Devour(otherFish); }

    /// <summary>Whatever their numbers are.</summary>
    public void Devour(BaseFish otherFish)
    {
        otherFish.HideFightUI();
        otherFish.SwitchToEat();
        _currentAnimator.SetBool(Open, true);
        SwitchToEat();
        Eat(otherFish);
    }

    public void Eat(BaseFish otherFish)
    {
        isProgressEat = true;
        otherFish.SetDisplayLayer(true);
        // Remembered because AddFightNum may change _data.ID; the end of the meal refreshes the
        // number and resumes moving only if it did not.
        int stage = _data.ID;
        bool isPlayer = FishType == FishType.Player, hasBitten = false;
        transform.TweenRotation(new Vector3(0, isPlayer ? 0 : 180, 0), EatTime);
        otherFish.transform.TweenScale(Shrunk, EatTime).Delay(ShrinkAfter);
        transform.TweenPosition(otherFish.transform.position, EatTime).OnUpdate(() =>
        {
            // Runs at each step of the approach; hasBitten lets the sound and the closing of the
            // mouth happen once, when the fish come closer than 0.5.
            if (hasBitten || Vector2.Distance(transform.position, otherFish.transform.position) >= Bite) return;
            hasBitten = true;
            if (isPlayer) Managers.Play("Bubble_EatFish");
            _currentAnimator.SetBool(Open, false);
        }).OnEnd(() =>
        {
            Managers.Feel(HapticType.MediumImpact);
            Managers.effects.PlayVfxForAWhile("ZadeDud_Bubble_chiyu", 1.5f, _detectFish.transform.position, Rotation.identity);
            bool isBoss = otherFish.FishType == FishType.Boss;
            otherFish.Die();
            AddFightNum(otherFish._data.BasicFight);
            if (_data.ID == stage)
            {
                UpdateDisplayFight();
                if (!isBoss && !isBossProgress) SwitchToMove();
            }
            // After the boss the eater stays put: SwitchToMove was skipped above, and here its
            // speed and steering go as well.
            if (isBoss)
            {
                speed = 0;
                if (receiver != null) receiver.enabled = false;
            }
            isProgressEat = false;
        });
    }

    /// <summary>After the boss: it swells, and lets the bubbles out again.</summary>
    public void Burp()
    {
        Transform picture = FishPicture;
        picture.TweenScale(1.5f, 0.9f).Ease(Ease.BackOut).OnEnd(() => _currentAnimator.SetBool(Open, true));
        // Bubbles come at 1.1, 1.35, 1.6 and 1.85 seconds, between the opening of the mouth at
        // about 0.9 and its closing at 2.2; keep that order when changing a time.
        for (int i = 0; i < 4; i++)
            Tweens.Later(1.1f + i * 0.25f, () =>
            {
                Managers.Play("Bubble_EatFish");
                Managers.effects.PlayVfxForAWhile("ZadeDud_Bubble_chiyu", 1.5f, _detectFish.transform.position + Vector3.right * 2, Rotation.identity);
            }).TiedTo(gameObject);
        Tweens.Later(2.2f, () => _currentAnimator.SetBool(Open, false)).TiedTo(gameObject);
    }
}
