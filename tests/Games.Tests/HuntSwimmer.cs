using RiveraDazo.ZadeDud;
using RiveraDazo.ZadeDud.EatFish;
using RiveraDazo.ZadeDud.Vorrik;

namespace Games.Tests;

/// <summary>Taps as a player does: at the best meal that can be had safely, and away from who hunts him.</summary>
/// <param name="shake">By so many pixels its hand misses.</param>
/// <param name="luck">Another number lets it miss differently.</param>
/// <param name="isGreedy">It takes one after the other, whatever their numbers are.</param>
sealed class HuntSwimmer(float shake = 30, int luck = 3, bool isGreedy = false)
{
    /// <summary>Frames between two looks: nobody taps faster.</summary>
    const int Pause = 18;

    readonly System.Random chance = new(luck);
    Vector2? point;

    static EatFishGameMgr referee => VorqGame.GetMgr<ZadeDudGameMgr>() as EatFishGameMgr;

    public Fingers Touch(int frame)
    {
        if (frame < 20 || referee == null || referee.player == null || referee.isEnterBoss || referee.isProgressFinish) return null;
        if (frame % Pause == 0) point = Choose();
        if (frame % Pause > 3 || point is not { } place) return null;
        Vector2 onScreen = VorqGame.GetMgr<CameraMgr>().mainCam.WorldToScreenPoint(place);
        return new Vector2(Math.Clamp(onScreen.x, 10, Screen.width - 10), Math.Clamp(onScreen.y, 10, Screen.height - 10));
    }

    Vector2 Shaken(Vector2 place) => place + new Vector2((float)chance.NextDouble() - 0.5f, (float)chance.NextDouble() - 0.5f) * (shake / 40);

    Vector2? Choose()
    {
        if (referee.isInTut) return Shaken(VorqGame.GetMgr<EatFishInputMgr>().tutTargetPos);
        CEatFishFish own = referee.player;
        if (own.isEating || own.isLevelUp) return null;
        Vector2 here = own.transform.position;
        CEatFishFish[] others = [.. VorqGame.GetMgr<FishLevelMgr>().curLevel.GetComponentsInChildren<CEatFishFish>().Where(fish => fish != own && fish != referee.boss && !fish.isBeingEat)];
        CEatFishFish[] brutes = [.. others.Where(fish => !isGreedy && fish.fishValue >= own.fishValue)];

        // How near the way leads by somebody larger.
        float Danger(Vector2 to) => brutes.Select(fish =>
        {
            Vector2 at = fish.transform.position, way = to - here;
            float along = way.sqrMagnitude < 0.01f ? 0 : Math.Clamp(Vector2.Dot(at - here, way) / way.sqrMagnitude, 0, 1);
            return Vector2.Distance(at, here + way * along) - fish.transform.localScale.x;
        }).Append(100).Min();

        static bool Dashes(CEatFishAI hunter) => hunter.isColdTime && !hunter.isSprintOver;
        if (brutes.Any(fish => Dashes(fish.GetComponent<CEatFishAI>()) && Vector2.Distance(fish.transform.position, here) < 6)) return Flee();

        List<(Vector2 place, float worth)> meals = [];
        foreach (CEatFishFish fish in others.Except(brutes)) meals.Add((fish.transform.position, fish.fishValue));
        // Of the gates in one column only the better one counts.
        float Worth(CEatFishGrade item) => item.gradeType == EGradeType.GradeChen ? own.fishValue * (item.gradeValue - 1) : item.gradeValue;
        foreach (var gates in VorqGame.GetMgr<FishLevelMgr>().curLevel.GetComponentsInChildren<CEatFishGrade>().GroupBy(item => item.gradeType == EGradeType.LittleFish ? item.transform : item.transform.parent))
            meals.Add((gates.MaxBy(Worth).transform.position, gates.Max(Worth)));
        (Vector2 place, float worth)[] good = [.. meals.Where(meal => meal.place.x > here.x - 0.5f && meal.place.x < here.x + 8.5f && Danger(meal.place) > 1.4f)];
        if (good.Length > 0)
        {
            // What lies behind is lost, so the nearest to the side comes first.
            Vector2 best = good.MinBy(meal => meal.place.x - here.x + MathF.Abs(meal.place.y - here.y) * 0.15f - MathF.Min(2, meal.worth / (own.fishValue + 1f))).place;
            return Shaken(best);
        }
        if (Danger(here) > 3 && brutes.Any(fish => fish.transform.position.x > here.x && fish.transform.position.x < here.x + 8)) return Danger(here + new Vector2(2, 0)) > 2.5f ? null : Flee();
        return Danger(here) > 3 && Danger(here + new Vector2(4, 0)) > 2 ? Shaken(here + new Vector2(4, 0)) : Flee();

        Vector2 Flee() => Enumerable.Range(0, 9).Select(i => new Vector2(here.x + 3, i * 2 - 8)).MaxBy(place => MathF.Min(4, Danger(place)) - MathF.Abs(place.y - here.y) * 0.05f);
    }
}
