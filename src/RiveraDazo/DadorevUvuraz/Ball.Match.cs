/*
 * Decides which bubbles pop and carries out the popping. DestroyMatchColors gathers a group of one
 * colour around the landed bubble and hands it to main if it is large enough; either way the
 * search for loose bubbles follows as the callback. A single bubble goes through destroy, which
 * frees its cell, scores, fires its power-up and takes it out of play. Power-ups can reach further
 * bubbles, so destroyStarted and executed are set before anything is fired, which ends chains that
 * come back.
 */
namespace DadorevUvurazEnter;

partial class Ball
{
    /// <summary>
    /// Multiplied by scoreCombo: with 10, a group of three gives 10 + 20 + 30 = 60.
    /// </summary>
    public int score = 10;

    /// <summary>Its place in the group that pops, from 1; what it scores grows with it.</summary>
    public int scoreCombo = 1;
    /// <summary>
    /// The first lets destroy do its work only once; the second leaves out the burst, except for a
    /// cub that flies to the target.
    /// </summary>
    public bool destroyStarted, disableBasicExplosion;
    bool destroyed;
    public bool Destroyed => destroyed;

    /// <summary>
    /// A snapshot from the last connectNearBalls, so its bubbles may have popped since; check them
    /// before use.
    /// </summary>
    [NonSerialized] public List<Ball> nearBalls = new();

    /// <summary>Its power-up has fired.</summary>
    public bool executed;
    public GameObject splashPrefab;

    /// <summary>
    /// The probe finds this bubble too, as it lies at the centre, so it is taken out again.
    /// </summary>
    public void connectNearBalls()
    {
        nearBalls = Within(transform.position, 0.5f);
        nearBalls.Remove(this);
    }

    public void DestroyMatchColors()
    {
        checkNearestColor(() => main.StartTask(main.SeekAndDestroyAloneBall()));
        main.checkBall = null;
    }

    /// <summary>
    /// Bubbles on their way out carry the tag "Destroy" and waiting ones are on another layer, so
    /// neither is found. If this bubble is of all colours, the colour asked for does not matter.
    /// </summary>
    public List<Ball> FindBallsByColor(ItemColor color)
    {
        var found = new List<Ball>();
        foreach (GameObject one in GameObject.FindAllWithTag("Ball"))
            if (one.GetComponent<Ball>().Exists(out Ball ball) && ball.gameObject.layer == Layers.Bubbles && ball.isMatched && ColorComparision(ball, color)) found.Add(ball);
        return found;
    }

    /// <summary>(The name is fixed, with its misspelling.)</summary>
    public bool ColorComparision(Ball ball, ItemColor color) => colorBoost || ball.ItemKind.color == color;

    /// <summary>
    /// Starts from this bubble, adds matching ones up to 0.9 away and lets each spread the group
    /// through its bouncer. The callback is also passed on or called when nothing pops, so the
    /// search for loose bubbles does not depend on a match.
    /// </summary>
    public void checkNearestColor(Action callback)
    {
        if (destroyed)
        {
            callback?.Invoke();
            return;
        }
        var group = new List<Ball> { this };
        foreach (Ball ball in FindBallsByColor(ItemKind.color))
        {
            float distance = Vector2.Distance(ball.transform.position, transform.position);
            if (distance is <= 0 or > 0.9f || ball.destroyed || group.Contains(ball)) continue;
            group.Add(ball);
            ball.GetComponent<bouncer>().checkNextNearestColor(group, 0);
        }
        main.countOfPreparedToDestroy = group.Count;
        main.dropingDown = false;
        FindLight();
        // The bubble itself counts: a red shot touching one red makes 2 and stays, while one of
        // all colours pops with that single neighbour. A miss sets the combo back to 0.
        if (group.Count < (colorBoost ? 2 : 3))
        {
            main.bounceCounter++;
            main.ComboCount = 0;
            callback?.Invoke();
            return;
        }
        main.ComboCount++;
        main.destroyBallsArray(group, 1e-05f, false, callback);
    }

    /// <summary>
    /// Runs for each landing that gets this far, whether or not the group is large enough, and
    /// looks at no more than ten neighbours.
    /// </summary>
    void FindLight()
    {
        if (status is not (GameState.Playing or GameState.BlockedGame)) return;
        foreach (Ball ball in Within(transform.position, 0.5f).Take(10))
        {
            if (ball.tag == "light") main.DestroySingle(ball.gameObject);
            else if (ball.tag == "cloud") ColorManager.ChangeRandomColor(ball);
        }
    }

    bool opens => ItemKind.itemType == ItemTypes.Breakable && ItemKind.appearBallAfterDestroyNum > 0;

    /// <summary>A pop beside it, or fire, does not take it away.</summary>
    internal bool stays => opens || ItemKind.color == ItemColor.Unbreakable;

    /// <summary>
    /// Without destroyAnyway, a bubble that stays is only opened or shown again. A repeated call
    /// returns at once and does not invoke its callback.
    /// </summary>
    public void destroy(bool destroyAnyway = false, Powerups[] disablePower = null, Action callback = null)
    {
        if (destroyStarted) return;
        if (!destroyAnyway && stays)
        {
            if (opens) OpenBreakableBall();
            else picture.enabled = true;
            callback?.Invoke();
            return;
        }
        destroyStarted = destroyed = true;
        LeaveCell();
        // This way out skips OnDestroyed, the score popup and the power-up.
        if (isTarget && LevelData.IsTargetCubs())
        {
            FlyToTarget();
            Burst();
            Remove();
            callback?.Invoke();
            return;
        }
        box.enabled = circle.enabled = false;
        if (name.StartsWith("ball")) gameObject.layer = Layers.Free;
        OnDestroyed?.Invoke(ItemKind.color);
        if (!disableBasicExplosion) Burst();
        main.destroyingBalls.Remove(this);
        if (isTarget) creatorBall.Instance.ShowTargetStar(transform.position);
        PopupScore(score * scoreCombo, transform.position);
        // A power-up named in disablePower is not fired; the bubble still pops and scores.
        if (disablePower is not null && disablePower.Contains(powerUp))
        {
            callback?.Invoke();
            Remove();
            return;
        }
        ExecutePowerup(callback);
        Remove();
    }

    /// <summary>A shot that lands there finds the cell free; the bubble still knows where it was.</summary>
    void LeaveCell()
    {
        if (square != null && square.Busy == this) square.Busy = null;
    }

    /// <summary>Out of play at once; the object stays until its power-up has done its work.</summary>
    void Remove()
    {
        // FindBallsByColor searches by the tag "Ball", so the new tag hides the bubble from
        // matching during the 3 seconds it still exists. Closing the game also clears what bears
        // this tag.
        tag = "Destroy";
        Hide();
        box.enabled = circle.enabled = setTarget = false;
        if (rb != null) rb.simulated = false;
        Destroy(gameObject, 3);
    }

    public void Hide()
    {
        picture.gameObject.SetActive(false);
    }

    void Burst()
    {
        GameObject splash = Copy(splashPrefab, transform.position, Rotation.identity, DadorevUvurazEnter.Instance.levelRoot);
        Color color = ColorManager.GetScoreColor(ItemKind.color);
        foreach (ParticleSystem drops in splash.GetComponentsInChildren<ParticleSystem>()) drops.colors = [color, Color.Lerp(color, Color.white, 0.5f)];
        Destroy(splash, 1.5f);
    }

    public void PopupScore(int value, Vector3 pos)
    {
        // The total changes at once; the label is only for show and goes after a second.
        mainscript.score += value;
        GameObject popup = Copy(main.popupScore, main.CanvasScore);
        popup.transform.position = pos;
        popup.transform.localScale = Vector3.one;
        Label label = popup.GetComponentInChildren<Label>();
        (label.text, label.color) = ("" + value, ColorManager.GetScoreColor(ItemKind.color));
        Destroy(popup, 1);
    }

    /// <summary>
    /// With nothing to fire the callback is called directly, else it is handed to the effect in
    /// main. A bubble without a cell does not fire.
    /// </summary>
    public void ExecutePowerup(Action callback)
    {
        if (executed || square == null || powerUp == Powerups.NONE)
        {
            callback?.Invoke();
            return;
        }
        executed = true;
        switch (powerUp)
        {
            case Powerups.FIRE:
                ClearDecorations();
                main.DestroyAround(this, 2, callback);
                break;
            case Powerups.GROW: main.GrowEffectPub(this, callback); break;
            case Powerups.WATER: main.DestroyLine(RowToWash(), true, callback); break;
            case Powerups.TRIPLE: main.DestroyAround(this, 1, callback); break;
        }
    }

    /// <summary>The row that was hit: the one above the shot, but for a shot that has come to the very top.</summary>
    Ball RowToWash()
    {
        // Row 0 has no row above. Otherwise a shot at row 4, column 3 tries (3, 3), then (3, 2),
        // and takes its own row if both are empty.
        if (square.row == 0) return this;
        creatorBall field = creatorBall.Instance;
        Ball above = field.GetSquare(square.row - 1, square.col).Busy;
        if (above == null) above = field.GetSquare(square.row - 1, square.col - 1).Busy;
        return above != null ? above : this;
    }

    /// <summary>
    /// Its own power-up comes first. The neighbours are looked up afterwards, as the effect may
    /// have changed them, and only a Simple bubble sets off the Extra ones.
    /// </summary>
    public void ExecutPowerupsAround(Action callback) => ExecutePowerup(() =>
    {
        if (ItemKind.itemType == ItemTypes.Simple)
        {
            connectNearBalls();
            foreach (Ball ball in nearBalls)
                if (ball != null && ball.ItemKind.itemType == ItemTypes.Extra && !ball.destroyed) ball.destroy(true);
        }
        callback?.Invoke();
    });

    public void CheckNearBreakable(ItemColor color)
    {
        foreach (Ball ball in Within(transform.position, 1, toMiddle: true))
            if (ball.ItemKind.itemType == ItemTypes.Breakable) ball.OpenBreakableBall();
        // A bubble of all colours goes even if it found no group; if it has popped already,
        // destroy returns at once.
        if (colorBoost) destroy(true);
    }

    /// <summary>
    /// Changes the bubble into its next kind in the same cell, or destroys it when no further kind
    /// is due. That call passes true so that a kind of the Unbreakable colour goes too.
    /// </summary>
    public void OpenBreakableBall()
    {
        ItemKind opened = ItemKind;
        if (opened.appearBallAfterDestroyNum < 1)
        {
            destroy(true);
            return;
        }
        if (opened.onDestroyEffect != null) Destroy(Copy(opened.onDestroyEffect, transform.position, Rotation.identity, DadorevUvurazEnter.Instance.levelRoot), 1.5f);
        ItemKind next = opened.GetNextBallAfterDestroy();
        if (next.color == ItemColor.random) ColorManager.ChangeRandomColor(this);
        else SetKind(next);
    }
}
