/*
 * Holds the health of the wall and ends the game when none is left. Start adds the bonus to
 * maxHealth and fills the health up; TakeDamage lowers it, shows it, and then either reports the
 * game over or lets the wall shake. ShakeCo reckons from startingPos, which Awake has stored, so
 * the wall does not drift however often it is hit.
 */
using System.Collections;

namespace vuskPimzoDTZEnter;

/// <summary>The wall that the player defends.</summary>
public class TheFortrest : Component, ICanTakeDamage
{
    public float maxHealth = 300;

    /// <summary>How it trembles: radians a second, metres, seconds.</summary>
    public float speed = 30, amount = 0.5f, shakeTime = 0.3f;
    public bool shakeX, shakeY;

    [NotStored] public float extraHealth, currentHealth;
    [NotStored] public Vector2 startingPos;

    RunningTask ShakeCoDo;

    public override void Awake() => startingPos = transform.position;

    public override void Start()
    {
        // StrongWallExtra is a share of maxHealth, not a number of points: 0.1 turns 300 into 330.
        extraHealth = maxHealth * GlobalValue.StrongWallExtra;
        maxHealth += extraHealth;
        currentHealth = maxHealth;
        MenuManager.Instance.UpdateHealthbar(currentHealth, maxHealth);
    }

    public void TakeDamage(float damage, Vector2 force, Vector2 hitPoint, GameObject instigator, BODYPART bodyPart = BODYPART.NONE, WeaponEffect weaponEffect = null, WEAPON_EFFECT forceEffect = WEAPON_EFFECT.NORMAL)
    {
        currentHealth -= damage;
        FloatingTextManager.Instance.ShowText(((int)damage).ToString(), new Vector2(0, 2), Color.yellow, transform.position);
        MenuManager.Instance.UpdateHealthbar(currentHealth, maxHealth);
        if (currentHealth <= 0)
        {
            GameManager.Instance.GameOver();
            gameObject.SetActive(false);
            return;
        }
        // One shake at a time: two would both write the position, and the older one would end the
        // newer one's movement early.
        StopTask(ShakeCoDo);
        ShakeCoDo = StartTask(ShakeCo(shakeTime));
    }

    IEnumerator ShakeCo(float time)
    {
        for (float counter = 0; counter < time; counter += Clock.deltaTime)
        {
            // At speed 30 one swing takes 2π / 30, about 0.21 seconds, so a shakeTime of 0.3 holds
            // nearly one and a half.
            float off = MathF.Sin(Clock.time * speed) * amount;
            transform.position = startingPos + new Vector2(shakeX ? off : 0, shakeY ? off : 0);
            yield return null;
        }
        // The time can run out in the middle of a swing, so the wall is put back by hand.
        transform.position = startingPos;
    }
}
