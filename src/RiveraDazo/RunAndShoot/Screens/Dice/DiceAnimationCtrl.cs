/*
 * Plays the roll that belongs to a die's type, waits for the length of its clip, then hides the
 * die and calls back. The roll ends by deactivating this object, so a caller has to activate it
 * again before the next one.
 */
using System.Collections;

namespace RunAndShootEnter;

/// <summary>A die that rolls, then makes room for the face it shows.</summary>
public class DiceAnimationCtrl : Component
{
    public Animator diceAnimator;

    public void PlayerAnimation(int diceType, Action cb)
    {
        // The end of the previous roll has switched it off.
        diceAnimator.enabled = true;
        SoundSys.Instance.PlaySoundByType(SoundType.ThrowDice);
        string state = (PlayerController.DiceAwardType)diceType switch
        {
            PlayerController.DiceAwardType.RecoverHp => "dice_animation_03",
            PlayerController.DiceAwardType.Hp => "dice_animation_02",
            _ => "dice_animation_01",
        };
        diceAnimator.Play(state);
        // The state's name doubles as the clip's name; without such a clip the wait is 0 seconds.
        StartTask(WaitHideCorotinue(GetLengthByName(state), cb));
    }

    /// <returns>0 where there is no such clip.</returns>
    public float GetLengthByName(string name) => diceAnimator.clips.FirstOrDefault(clip => clip.name == name).Exists(out Clip clip) ? clip.length : 0;

    public IEnumerator WaitHideCorotinue(float waitTimer, Action cb)
    {
        yield return Wait.Seconds(waitTimer);
        diceAnimator.enabled = false;
        gameObject.SetActive(false);
        cb?.Invoke();
    }
}
