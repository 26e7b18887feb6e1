using System.Collections;
using ZAZIzeves.Scripts.Boosts;
using ZAZIzeves.Scripts.Effects;
using ZAZIzeves.Scripts.Items;
using ZAZIzeves.Scripts.Items.BonusItems;

namespace ZAZIzeves.Scripts;

/// <summary>What happens to the board without a tap: boosts at the start, new colours, fireworks at the end.</summary>
public partial class LevelManager
{
    IEnumerator PlaceBoosts()
    {
        boostSetup = true;
        List<BoostType> chosen = GameManager.Instance.boostTypes;
        ItemTypeChanger[] places = field.GetRandomItems(10, true, true).Where(item => item != null && item.bonus == null && item.overlapItem == null)
            .Select(item => item.GetComponent<ItemTypeChanger>()).WhereNotNull().Randomize().Take(2 * chosen.Count).ToArray();
        for (int i = 0; i < Math.Min(chosen.Count, places.Length); i++)
        {
            switch (chosen[i])
            {
                case BoostType.Rocket: places[i].SetRocket(true); break;
                case BoostType.Bomb: places[i].SetBomb(true); break;
                case BoostType.Pinwheel: places[i].SetPinwheel(true); break;
            }
            yield return Wait.Seconds(0.2f);
        }
        chosen.Clear();
    }

    /// <summary>Lights fly from the moves to some blocks, and make bombs of them.</summary>
    IEnumerator PreWin()
    {
        foreach (Item item in field.GetRandomItems(5, true, true))
        {
            if (item == null) continue;
            var trail = Copy(winTrail, moves.transform.position, Rotation.identity, transform).GetComponent<TrailEffect>();
            trail.target = item;
            trail.StartAnim(arrived =>
            {
                moves.DecrementValue(1);
                if (arrived != null && arrived.gameObject.activeSelf) arrived.GetComponent<ItemTypeChanger>().SetBomb(false);
            });
            yield return Wait.Seconds(0.3f);
        }
        moves.SetValue(0);
        yield return Wait.Seconds(1);
        foreach (BonusItem bonus in FindObjects<BonusItem>())
        {
            if (bonus == null || !bonus.gameObject.activeSelf || bonus.activated) continue;
            bonus.ActivateBonus(false, null);
            yield return Wait.Seconds(0.1f);
        }
        // Whatever goes off last leaves a gap when nothing falls any more. That is a pinwheel, which may land while it turns.
        bool IsBusy() => field.isFalling || field.items.Any(item => item is Pinwheel wheel && wheel.activated);
        for (FinishDestroy(); IsBusy(); FinishDestroy())
            while (IsBusy()) yield return null;
        if (Clock.timeScale == 100) Clock.timeScale = 1;
        GameState = GameState.Win;
    }

    /// <summary>Over the whole board, until the result is shown.</summary>
    IEnumerator Celebrate()
    {
        Rect board = field.worldRect;
        for (int i = 0; i < 8; i++)
        {
            if (field.GetPooledObject("firework").Exists(out GameObject firework))
                firework.transform.position = new Vector3(Chance.Range(board.xMin, board.xMax), Chance.Range(board.center.y, board.yMax), 0);
            yield return Wait.Seconds(0.12f);
        }
    }

    IEnumerator Regenerate()
    {
        regenText.SetActive(true);
        yield return Wait.Seconds(1);
        SoundBase.Instance.PlayOneShot(SoundBase.Instance.noMatch);
        MixColors(() =>
        {
            regenText.SetActive(false);
            FinishDestroy();
        });
        regeneration = null;
        GameState = GameState.Playing;
    }

    /// <summary>All plain blocks shrink, and come back in any colour.</summary>
    /// <param name="atEnd">Called for each.</param>
    public void MixColors(Action atEnd)
    {
        foreach (Item item in field.items)
            if (item != null && item.gameObject.CompareTag("Item") && item.colorComponent.Length > 0)
                item.SqueezeAnimation(() => item.colorComponent[0].RandomizeColor([]), atEnd, 0.3f);
    }
}
