using System.Collections;
using ZAZIzeves.Scripts.Boosts;
using ZAZIzeves.Scripts.Effects;
using ZAZIzeves.Scripts.Items;
using ZAZIzeves.Scripts.Items.BonusItems;
using ZAZIzeves.Scripts.LevelHandle;
using ZAZIzeves.Scripts.Popups;

namespace ZAZIzeves.Scripts;

/// <summary>What a tap does.</summary>
public partial class LevelManager
{
    const float GatherTime = 0.1f;

    /// <summary>Tap sequences under way.</summary>
    int taps;

    /// <summary>A move is not over yet.</summary>
    bool isMoving => taps > 0 || this.field.isFalling || FindObject<BonusRocketEffectData>() != null;

    /// <summary>The game comes back from a break: what wakes now stays as it was.</summary>
    public bool isReturning { get; private set; }

    /// <summary>Ends a break. It ended all tasks and animations, so what they were to lead to begins anew.</summary>
    public void Return()
    {
        isReturning = true;
        gameObject.SetActive(true);
        isReturning = false;
        foreach (Popup popup in popupManager.GetComponentsInChildren<Popup>()) popup.Return();
        if (gameState is GameState.PreWin or GameState.PreWinAnimation or GameState.Regen) Enter(gameState);
    }

    public override void OnDisable()
    {
        taps = 0;
        bonusAppearAnimate = false;
        preWinAnimation = regeneration = null;
    }

    public void ActivateItem(Item itemMatching)
    {
        OnItemTouched?.Invoke(itemMatching);
        lastTouchPosition = itemMatching.transform.position;
        List<BoostType> chosen = GameManager.Instance.boostTypesGame;
        // What reached the bottom comes here too, and is off the board already: only a tap uses up a boost.
        if (chosen.Count > 0 && itemMatching.gameObject.activeSelf)
        {
            BoostButton.ProceedBoost(chosen[0], itemMatching);
            chosen.Clear();
        }
        else if (moves.value > 0) StartTask(ActivateItemAndMatch(itemMatching));
    }

    public IEnumerator ActivateItemAndMatch(Item item)
    {
        taps++;
        yield return Move(item);
        taps--;
    }

    IEnumerator Move(Item item)
    {
        Item[] group = item.matchable ? matches.FindLast(match => match.items.Contains(item))?.items ?? [] : [];
        // A wrong touch, or a thing that leaves at the bottom, does not make two moves of the one under way.
        if (taps == 1 || group.Length > 0 || (item.bonus != null && !item.bonus.activated)) OnStartMove?.Invoke();
        if (item.matchable)
        {
            if (group.Length == 0)
            {
                Refuse(item);
                yield break;
            }
            ShowScorePop(group.Sum(one => one.score), item.transform.position);
            moveCounter++;
            moves.DecrementValue(1);
            yield return DestroyGroup(item, group);
        }
        else
        {
            if (item.bonus == null) Refuse(item);
            // An impatient finger may touch one that burns already.
            if (item.bonus == null || item.bonus.activated) yield break;
            bool done = false;
            item.bonus.ActivateBonus(true, () => done = true);
            while (!done) yield return null;
            // By now the object may be another bonus, which has not gone off.
            if (item.gameObject.activeSelf && item.bonus.activated) item.DestroyItemFinish(0, false, "", false);
        }

        yield return field.SetOff(destroyingBonusesList);
        OnAfterMove?.Invoke();
        yield return Wait.PhysicsStep;
        while (field.isFalling) yield return null;
        while (Field.isCollecting) yield return null;
        moveAfterCounter++;
        yield return Wait.Seconds(0.5f);
        FinishDestroy();
    }

    /// <summary>Nothing beside it has its colour, or it is none to touch at all.</summary>
    static void Refuse(Item item)
    {
        // Perhaps it was only too early.
        if (item.falling || Tweens.IsPlaying(item.transform)) return;
        item.transform.PunchRotation(new Vector3(0, 0, 12), 0.3f, 12);
        SoundBase.Instance.PlayLimitSound(SoundBase.Instance.ballExplosion);
    }

    /// <summary>A small group bursts where it is. A larger one gathers at the tapped block and leaves a bonus there.</summary>
    IEnumerator DestroyGroup(Item item, Item[] group)
    {
        (int bonusNum, int index, Vector2Int pos, int color) = (item.bonusNum, item.index, item.pos, item.Color);
        if (bonusNum <= 0)
        {
            foreach (Item one in group)
                if (one != null && one.gameObject.activeSelf) one.DestroyItemStart(false, 0, false, "", true);
            yield break;
        }
        bonusAppearAnimate = true;
        Item[] gathered = group.Where(one => one != null && one.gameObject.activeSelf).ToArray();
        foreach (Item one in gathered) one.transform.TweenPosition(item.transform.position, GatherTime);
        yield return Wait.Seconds(GatherTime);
        // A bonus that went off meanwhile may have taken some of them.
        foreach (Item one in gathered)
            if (one.gameObject.activeSelf) one.DestroyItemStart(false, 0, true, "", false);
        if (bonusNum < bonusMatch.BonusMatches.Length)
        {
            characterAnimator.SetTrigger("happy");
            Item made = field.CreateItem(bonusMatch.BonusMatches.First(match => match.bonusNum == bonusNum).prefab.name, index, pos);
            if (made is Pinwheel) made.Color = color;
            if (made != null) made.transform.PunchScale(Vector3.one * 0.35f, 0.3f, 5);
            yield return Wait.Seconds(0.3f);
        }
        bonusAppearAnimate = false;
    }
}
