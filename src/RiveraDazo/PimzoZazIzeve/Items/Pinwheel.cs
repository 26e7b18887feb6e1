/*
 * Plays a bonus as a task on the manager and ends by handing its callback, score and created items
 * to the board. Alone it strikes blocks of its own colour one after another; with another bonus it
 * also puts a copy of that bonus into the cell of each block it destroys; two pinwheels sweep the
 * board column by column. ActivateBonus starts the single case, DoubleBonusStartAnimation the
 * paired one, and both lead into ActivationEffect. The board changes while that task waits, so
 * blocks are checked again before each strike.
 */
using System.Collections;
using ZAZIzeves.Scripts.Effects;

namespace ZAZIzeves.Scripts.Items.BonusItems;

/// <summary>Strikes all blocks of its colour.</summary>
public class Pinwheel : BonusItem
{
    /// <summary>Degrees a frame.</summary>
    public float rotateSpeed = 1;
    public Transform childTransform;
    public GameObject LightningPrefab;
    /// <summary>
    /// The speed found in Awake. The effect overwrites rotateSpeed with -1, so OnEnable needs this
    /// to restore an object that is used again.
    /// </summary>
    public float saveRotateSpeed;
    public ColorComponent[] colorComponents = [];

    public override void Awake()
    {
        base.Awake();
        childTransform = transform.Find("Sprites");
        colorComponents = colorComponent;
        saveRotateSpeed = rotateSpeed;
    }

    public override void OnEnable()
    {
        base.OnEnable();
        rotateSpeed = saveRotateSpeed;
    }

    public override void Update() => childTransform.Rotate(0, 0, Clock.timeScale == 0 ? 0 : rotateSpeed);

    public override void ActivateBonus(bool byTouch, Action callback)
    {
        base.ActivateBonus(byTouch, callback);
        if (doubleBonus) return;
        // An inactive wheel has nothing to play, but the callback must still come:
        // LevelManager.Move waits in a loop until it does.
        if (!gameObject.activeInHierarchy)
        {
            callback?.Invoke();
            return;
        }
        manager.moveCounter++;
        // Not its own task: it leaves the board before the end.
        manager.StartTask(ActivationEffect(callback, null));
    }

    public override void DoubleBonusStartAnimation(BonusItem secondBonus, Action callback, float time)
    {
        secondBonus.SetLayer(99, "Default");
        SetLayer(200, "Default");
        // They meet halfway: from x = 0 and x = 2 both go to x = 1.
        Vector3 middle = (transform.position + secondBonus.transform.position) / 2;
        secondBonus.transform.TweenPosition(middle, time);
        transform.TweenPosition(middle, time);
        manager.StartTask(Together(secondBonus, callback, time));
    }

    IEnumerator Together(BonusItem secondBonus, Action callback, float time)
    {
        yield return Wait.Seconds(time);
        yield return ActivationEffect(callback, secondBonus);
    }

    /// <summary>
    /// Runs the whole effect; secondBonus is null when the wheel goes off alone.
    /// </summary>
    IEnumerator ActivationEffect(Action callback, BonusItem secondBonus)
    {
        bool both = secondBonus is Pinwheel;
        int color = Color;
        // The first part gets colour 2, the second 5, the third 0 and so on; with fewer than six
        // parts the rest of the list is skipped.
        if (both)
            foreach ((int i, int shown) in new[] { 2, 5, 0, 4, 3, 1 }.Index())
                if (i < colorComponents.Length) colorComponents[i].SetColor(shown);
        SoundBase sounds = SoundBase.Instance;
        sounds.PlayOneShot(sounds.pinWheelSound[1]);
        sortingGroup.sortingOrder = 1000;
        rotateSpeed = -1;
        SetLayer(1, "UI");
        falling = true;
        childTransform.TweenScale(1.2f, 1);
        yield return Wait.Seconds(1);

        int sum = 0;
        var created = new List<Item>();
        if (both)
        {
            // Marks both as gone off before the first wait, so that LevelManager.PreWin passes
            // over them.
            activated = secondBonus.activated = true;
            for (int x = 0; x < board.size.x; x++)
            {
                foreach (Item item in board.GetColumn(x))
                {
                    if (!item.explodable || item == this) continue;
                    CreateLightning(transform.position, item.transform.position);
                    sum += item.score;
                    // A cover takes the hit in place of its item, which stays.
                    if (item.overlapItem is var cover && cover != null) cover.DestroyItemStart(false, 0, false, "", false);
                    else item.DestroyItemStart(false, 0, false, "", true);
                }
                sounds.PlayOneShot(sounds.pinWheelSound[0]);
                // One pause for each column: a board nine wide takes 0.9 seconds.
                yield return Wait.Seconds(0.1f);
            }
            secondBonus.DestroyItemFinish(0, false, "", false);
            DestroyItemFinish(0, false, "", false);
        }
        else
        {
            int round = 0;
            // The array is a snapshot, because strikes change the board while this loop waits.
            foreach (Item item in board.items.Where(item => IsStruck(item, color)).ToArray())
            {
                // One that burst meanwhile may have come back as a block of another colour.
                if (IsStruck(item, color) && item.explodable) yield return Strike(item);
                Celebrate(round++);
            }
            // What lay under covers or fell in meanwhile.
            for (round = 0; round <= 9; round++)
            {
                // Searched anew in each of at most ten rounds, so blocks that keep falling in
                // cannot hold the wheel here without end.
                Item[] left = board.items.Where(item => IsStruck(item, color)).ToArray();
                if (left.Length == 0) break;
                Item item = left.NextRandom();
                if (item.explodable) yield return Strike(item);
                Celebrate(round);
            }
        }
        yield return Wait.Seconds(0.2f);
        // Both are gone already when they were pinwheels.
        board.PinwheelEffectFinish(callback, created, sum, both ? null : this, both ? null : secondBonus);

        IEnumerator Strike(Item item)
        {
            CreateLightning(transform.position, item.transform.position);
            sounds.PlayOneShot(sounds.pinWheelSound[0]);
            yield return Wait.Seconds(0.1f);
            // The block may have burst or changed its colour during the wait; then it gives
            // neither score nor copy.
            if (!IsStruck(item, color)) yield break;
            (int index, Vector2Int pos) = (item.index, item.pos);
            sum += item.score;
            // Zero clears the mark of an earlier hit in this move; Snail, for one, ignores a
            // repeated hit only while its mark is above zero.
            item.latestMoveCounter = 0;
            if (item.overlapItem is var cover && cover != null) cover.destroyWithItem = true;
            item.DestroyItemStart(false, 0, false, "", true);
            if (secondBonus == null) yield break;
            // Index and position were read before the block was destroyed, so the copy lands in
            // the cell it had.
            Item copy = board.CreateItem(secondBonus.name, index, pos);
            if (copy == null) yield break;
            created.Add(copy);
            // LevelManager.Move passes this list to field.SetOff once the callback has come.
            manager.destroyingBonusesList.Add(copy);
        }
    }

    static bool IsStruck(Item item, int color) => item != null && item.matchable && item.Color == color && item.gameObject.activeSelf;

    /// <summary>A firework at every third stroke.</summary>
    void Celebrate(int round)
    {
        // Rounds count from 0, so seven strokes give fireworks at 0, 3 and 6.
        if (round % 3 == 0 && board.GetPooledObject("firework").Exists(out GameObject firework)) firework.transform.position = transform.position;
    }

    void CreateLightning(Vector3 from, Vector3 to) =>
        Copy(LightningPrefab, Vector3.zero, Rotation.identity, manager.transform).GetComponent<Lightning>().SetLight(from, to);
}
