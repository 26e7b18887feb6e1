using RiveraDazo.ZadeDud;
using RiveraDazo.ZadeDud.Vorrik;

namespace Games.Tests;

/// <summary>Steers the fish of the sea as a player does: towards what is to be eaten ahead, and away from what eats him.</summary>
/// <param name="shake">By so many pixels its hand misses.</param>
/// <param name="luck">Another number lets it miss differently.</param>
sealed class SeaSwimmer(float shake = 12, int luck = 3)
{
    /// <summary>In a second he comes so much nearer to them, and so much higher or lower.</summary>
    const float Closing = 4, Climb = 5.5f;

    static readonly Vector2 rest = new(540, 560);
    readonly System.Random chance = new(luck);
    float wish = -10;

    static BubbleGameMgr referee => VorqGame.GetMgr<ZadeDudGameMgr>() as BubbleGameMgr;

    public Fingers Touch(int frame)
    {
        if (frame < 20 || referee == null || referee.player == null) return null;
        // It looks again five times a second.
        if (frame % 12 == 0) wish = Choose();
        float way = Math.Clamp((wish - referee.player.transform.position.y) * 90, -260, 260);
        return rest + new Vector2(0, way + (float)(chance.NextDouble() * 2 - 1) * shake);
    }

    /// <summary>The best height among those that can be reached.</summary>
    float Choose()
    {
        Vector3 fish = referee.player.transform.position;
        int own = referee.player.GetCurrentFight();
        float best = float.MinValue, found = fish.y;
        for (float height = -19; height <= -1.5f; height += 1.25f)
        {
            float worth = -MathF.Abs(height - fish.y) * 0.05f;
            foreach (BaseFish other in referee.enemyFishList)
            {
                if (other == null || !other.isAlive || other == referee.boss) continue;
                Vector3 away = other.transform.position - fish;
                if (away.x is < -3 or > 11) continue;
                // Where he is while they pass each other.
                float length = other._col.size.x / 2 + referee.player._col.size.x / 2, own1 = At(height, away.x - length), own2 = At(height, away.x + length);
                float drift = other.verticalSpeed * other.controlSpeed * MathF.Max(0, away.x) / Closing, place = other.transform.position.y + drift;
                float miss = place > MathF.Min(own1, own2) && place < MathF.Max(own1, own2) ? 0 : MathF.Min(MathF.Abs(place - own1), MathF.Abs(place - own2));
                float room = other._col.size.y / 2 + referee.player._col.size.y / 2;
                bool isFood = other.GetCurrentFight() < own;
                if (isFood && miss < room) worth += other.GetCurrentFight() * Near(away.x);
                else if (!isFood && miss < room + 0.8f) worth -= 1000 * Near(away.x);
            }
            foreach (BubbleGenBubble field in referee.boss.transform.parent.GetComponentsInChildren<BubbleGenBubble>())
                foreach (GenObjectData bubble in field.genDataList)
                    if (bubble.ob != null && bubble.ob.activeSelf && bubble.pos.x - fish.x is > 0.5f and < 8 && MathF.Abs(bubble.pos.y - height) < 1.8f) worth += Near(bubble.pos.x - fish.x);
            foreach (BubbleAddItem item in referee.boss.transform.parent.parent.GetComponentsInChildren<BubbleAddItem>())
                if (item.transform.position.x - fish.x is > 0 and < 9 && MathF.Abs(item.transform.position.y - height) < 1.2f) worth += item.type == AddItemType.Add ? item.Count : own * (item.Count - 1);
            if (worth > best) (best, found) = (worth, height);
        }
        return found;

        float At(float height, float distance) => fish.y + Math.Clamp(height - fish.y, -Climb * MathF.Max(0, distance) / Closing, Climb * MathF.Max(0, distance) / Closing);
    }

    /// <summary>What is far away counts less.</summary>
    static float Near(float distance) => 1 - Math.Clamp(distance, 0, 12) / 16;
}
