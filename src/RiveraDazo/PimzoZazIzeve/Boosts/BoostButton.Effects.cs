/*
 * Carries out a boost on the board once it is used during a level. ProceedBoost picks the effect
 * by type: the hammer strikes one cell after a delay, torpedo and pot send an object with a
 * RocketTrigger across the board, and Random mixes the colours. Afterwards the selected button is
 * released, which also empties the game's lists of chosen boosts. Hammer and Fly count a move on
 * the level manager; Mix does not.
 */
using ZAZIzeves.Scripts.Assets;
using ZAZIzeves.Scripts.Effects;
using ZAZIzeves.Scripts.Items;
using ZAZIzeves.Scripts.LevelHandle;

namespace ZAZIzeves.Scripts.Boosts;

/// <summary>What boosts do to the board.</summary>
public partial class BoostButton
{
    static LevelManager manager => LevelManager.Instance;

    /// <param name="boostType">Those that are chosen before a level do nothing here.</param>
    /// <param name="item">The one that was tapped.</param>
    public static void ProceedBoost(BoostType boostType, Item item)
    {
        switch (boostType)
        {
            case BoostType.Hammer: Hammer(item); break;
            case BoostType.Torpedo:
                // It crosses from x -10 to x 8 and climbs 0.3 on the way, ending at the height of
                // the tapped item.
                Fly(ResourceAssets.Instance.rocket_booster, new Vector3(-10, item.transform.position.y - 0.3f, 0), -90, new Vector3(8, item.transform.position.y, 0), 1.2f, Ease.QuadOut);
                break;
            case BoostType.Pot:
                float x = item.transform.position.x;
                // From y 8 to y -10 is 18 units, so 15.5 units a second take about 1.16 seconds.
                GameObject pot = Fly(ResourceAssets.Instance.pot_booster, new Vector3(x, 8, 0), 0, new Vector3(x, -10, 0), 18 / 15.5f, Ease.Linear);
                if (manager.GameState == GameState.Tutorial) pot.GetComponentInChildren<Renderer>().sortingLayerName = "Popups";
                break;
            case BoostType.Random: Mix(); break;
        }
        // Random is selected just before it gets here, so its button is released at once. Unselect
        // does not give the boost back.
        BoostButton chosen = Array.Find(FindObjects<BoostButton>(), button => button.selected);
        if (chosen != null) chosen.Unselect();
    }

    static void Hammer(Item item)
    {
        // The item may go before the blow falls; its object then serves as another one elsewhere.
        Vector2Int cell = item.pos;
        GameObject effect = Copy(ResourceAssets.Instance.booster_hammer_effect, item.transform.position + new Vector3(1.5f, 0.5f, 0), Rotation.identity, manager.transform);
        Tweens.Later(0.8f, () =>
        {
            manager.moveCounter++;
            Destroy(effect);
            item = manager.field.GetItem(cell.x, cell.y);
            // An empty cell ends the blow here, though the move is already counted.
            if (item == null) return;
            // A cover takes the blow in place of the item under it.
            if (item.overlapItem is var cover && cover != null) cover.DestroyItemStart(false, 0, false, "", false);
            else if (item.explodable) item.DestroyItemStart(false, 0, false, "", false);
            else item.DestroyObstacles(item);
        }).TiedTo(effect);
    }

    /// <summary>Something flies over the board and destroys what it touches.</summary>
    static GameObject Fly(GameObject template, Vector3 from, float degrees, Vector3 to, float seconds, Ease ease)
    {
        GameObject flying = Copy(template, from, Rotation.Euler(0, 0, degrees), manager.transform);
        manager.moveCounter++;
        // Null leaves the trigger's parent as it is; with none set, it hits without a limit on
        // rows or columns and blocks no column.
        flying.GetComponentInChildren<RocketTrigger>().StartTrigger(null);
        flying.transform.TweenPosition(to, seconds).Ease(ease).OnEnd(() => Destroy(flying));
        return flying;
    }

    static void Mix()
    {
        SoundBase.Instance.PlayOneShot(SoundBase.Instance.noMatch);
        manager.MixColors(manager.FinishDestroy);
    }
}
