using System.Collections;

namespace vuskPimzoDTZEnter;

/// <summary>A coin that an enemy lost; it goes to the player by itself.</summary>
public class CoinController : Component
{
    [NotStored] public Animator anim;

    /// <summary>What it is worth.</summary>
    public int add;

    public void Init(int amount) => add = amount;

    public override void OnEnable() => StartTask(WorkingCo());

    IEnumerator WorkingCo()
    {
        anim = GetComponent<Animator>();
        yield return Wait.Seconds(1);
        anim.SetBool("collected", true);
        GlobalValue.SavedCoins += add;
        FloatingTextManager.Instance.ShowText(add.ToString(), Vector2.up, Color.yellow, transform.position);
        SoundManager.PlaySfx(SoundManager.Instance.coinCollect);
        yield return Wait.Seconds(1);
        gameObject.SetActive(false);
    }
}
