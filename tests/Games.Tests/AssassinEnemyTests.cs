/*
 * Puts single enemies, boxes of danger and bullets on an emptied level 3 board and checks how they
 * walk, see, leap, explode and shoot. Place opens the level on its first call in a test, clears
 * it, then takes an enemy from the pool and sets it up; Dash sends the hero off and lets him land.
 * The hero starts at about (0, -4) with two hearts, and the positions and heart counts in the
 * tests rest on that. The tests write straight into shared singletons, so kill targets and hero
 * fields must be set before the step that reads them. The last test needs no board and feeds rows
 * into a config table.
 */
using DovoriDozezoriEnter;
using static DovoriDozezoriEnter.Enums;

namespace Games.Tests;

/// <summary>What enemies do, on a board that is empty but for those whom a test places.</summary>
public class AssassinEnemyTests : ClientTest
{
    static PlayerControl hero => PlayerControl.instance;

    /// <summary>
    /// The board is opened and emptied only while no game runs, so a second call in the same test
    /// adds to what is there. The change is applied before the health bar takes its hp and before
    /// Init, so both come after the edited values.
    /// </summary>
    AIEnemy Place(AiEnemyId kind, float x, float z, int turn, Action<EnemyPropItem> change = null)
    {
        if (state == vusk.GAME_STATE.NONE)
        {
            Open("dovoridozezori", 3);
            host.Step(60);
            foreach (AIEnemy other in FindObjects<AIEnemy>()) Destroy(other.gameObject);
            foreach (Obstacles thing in FindObjects<Obstacles>()) Destroy(thing.gameObject);
            host.Step();
        }
        var place = new GameObject("place");
        place.transform.SetPose(new Vector3(x, 0, z), Rotation.Euler(0, turn, 0));
        AIEnemy enemy = EnemyPool.instance.CreateItem((int)kind, place, null).GetComponent<AIEnemy>();
        Destroy(place);
        enemy.enemyPropItem = ScenesInfo.instance.enemyPropInfo.nemyPropItemList.Find(r => r.enemyID == (int)kind).Copied();
        change?.Invoke(enemy.enemyPropItem);
        enemy.enpcHealthBar.SetUp(enemy.enemyPropItem.hp);
        enemy.Init((int)kind);
        return enemy;
    }

    /// <summary>Dashes, and lets time run until all have landed.</summary>
    void Dash(int way)
    {
        // Ways are 0 left, 1 right, 2 up and 3 down.
        hero.moveDirection = way;
        hero.Dash();
        host.Step(120);
    }

    [Fact]
    public void A_walker_sets_off_as_he_was_placed_and_turns_back_only_where_he_must()
    {
        AIEnemy walker = Place(AiEnemyId.aiEnemy14, 0, 2, 90);
        Until("the wall", () => walker.transform.position.x >= 3 - 0.01f);
        // He was placed at 90 degrees, facing right, so the way to compare with first is 1.
        int turns = 0, last = 1;
        for (int i = 0; i < 1500; i++)
        {
            host.Step();
            if (walker.moveDirection == last) continue;
            // Flipping the lowest bit gives the opposite way: 1 becomes 0 and 2 becomes 3. On an
            // empty board a wall or corner leaves a way to the side, so he need not reverse.
            Assert.NotEqual(last ^ 1, walker.moveDirection);
            last = walker.moveDirection;
            turns++;
        }
        Assert.True(turns > 3);
    }

    [Fact]
    public void A_look_costs_a_heart_at_once_and_the_next_one_an_attack_later()
    {
        // Turned by 180 degrees he faces down the column, with the hero 2.5 units before him.
        AIEnemy guard = Place(AiEnemyId.aiEnemy13, 0, -1.5f, 180);
        Until("the first heart", () => hero.bloodVolume < 2);
        Assert.True(guard.attackBool && hero.bloodVolume == 1);
        // A look that lasted would take the second heart within these 50 frames if there were no
        // pause between attacks.
        host.Step(50);
        Assert.Equal(1, hero.bloodVolume);
        Until("the last heart", () => hero.dieBool);
    }

    [Fact]
    public void A_boss_takes_three_blows_and_jumps_away_from_each()
    {
        // Without speed of his own, only the jump can carry him more than 1 unit.
        AIEnemy boss = Place(AiEnemyId.boss18, 0, 0, 0, row => row.moveSpeed = 0);
        // The target lies two above the count, so his death alone does not reach it.
        ScenesInfo.instance.allKillEnemyNum = ScenesInfo.instance.killEnemyNum + 2;
        // He may land beside the hero, who would strike, too.
        hero.myEnemyVision.enabled = false;
        for (int blows = 1; blows <= 3; blows++)
        {
            Vector3 before = boss.transform.position;
            hero.invincible = true;
            (hero.moveDirection, hero.endPoint) = (2, new Vector3(0, 0, 6));
            boss.ReduceBloodVolume(1000, true);
            host.Step(130);
            // With 3000 to begin with, two blows leave 2000 and then 1000. The third leaves nobody
            // to ask, so it is checked after the loop.
            if (blows < 3) Assert.True(boss.enemyPropItem.hp == 3000 - 1000 * blows && Vector3.Distance(before, boss.transform.position) > 1 && !boss.jumpIng);
        }
        // A destroyed object compares equal to null, although the variable still holds the
        // reference.
        Assert.True(boss == null);
    }

    [Fact]
    public void A_bomber_takes_the_hero_with_him_unless_he_is_struck_first()
    {
        // He stands one column beside the dash from z -4 to z 6, near enough to be struck in
        // passing.
        AIEnemy struck = Place(AiEnemyId.aiEnemy16, 1, 0, 0);
        ScenesInfo.instance.allKillEnemyNum = ScenesInfo.instance.killEnemyNum + 3;
        host.Step(20);
        Dash(2);
        Assert.True(struck == null && hero.bloodVolume == 2);
        // The hero now waits at z 6, 2.5 units from this one, and does not strike; both hearts go.
        Place(AiEnemyId.aiEnemy16, 0, 3.5f, 0);
        host.Step(60);
        Assert.True(hero.dieBool);
    }

    [Fact]
    public void Missiles_land_where_he_stood_and_grenades_hurt_who_is_near()
    {
        AIEnemy boss = Place(AiEnemyId.boss1, 0, 5, 0, row => row.moveSpeed = 0);
        AiBulletPool pool = AiBulletPool.instance;
        // The muzzle only lends its position to the new bullet and is removed at once.
        AiBullet Launch(int kind, Vector3 from, Vector3 to, int fuse = 0, bool front = false)
        {
            var muzzle = new GameObject("muzzle");
            muzzle.transform.position = from;
            AiBullet made = pool.CreateBullet(kind, muzzle, to, 1, null, 10, fuse, front).GetComponent<AiBullet>();
            Destroy(muzzle);
            return made;
        }

        AiBullet missile = Launch(2, new Vector3(3, 0, -4), new Vector3(0, 0, -4));
        // Three units at speed 2 take 1.5 seconds. Rising for half of that against 9.8 needs 9.8 *
        // 0.75 = 7.35, which is the same as 2 * 0.75 * 4.9.
        Assert.Equal((2, 2 * 0.75f * 4.9f), (missile.parabola.speed, missile.parabola.verticalSpeed), new Near());
        GameObject mark = missile.parabola.mark;
        // At 60 frames a second the flight lasts about 90 frames, so after 80 the mark must still
        // lie there.
        host.Step(80);
        Assert.True(mark != null, "the mark of the missile is gone before it lands");
        Until("the missile's hit", () => hero.bloodVolume < 2);
        Assert.True(mark == null);

        // Too far, then at his feet.
        pool.explosionPos = Vector3.zero;
        // About 7.6 units from the hero; 90 frames outlast the fuse of 60, so an unchanged heart
        // count means that it burst without reaching him.
        Launch(3, new Vector3(-3, 0.5f, 3), default, fuse: 60);
        host.Step(90);
        Assert.Equal(1, hero.bloodVolume);
        Launch(3, new Vector3(0.8f, 0.5f, -4), default, fuse: 60);
        Until("the grenade", () => hero.dieBool);
        Assert.True(boss != null);
    }

    [Fact]
    public void In_a_pause_nothing_moves_on_and_nothing_hurts()
    {
        // He looks up the board, away from the hero, so only the direct call below could make him
        // hurt anybody.
        AIEnemy guard = Place(AiEnemyId.aiEnemy13, 0, 5, 0);
        var place = new GameObject("place");
        place.transform.position = new Vector3(2.5f, 0.5f, -4);
        AiBullet shot = AiBulletPool.instance.CreateBullet(1, place, default, 1, null, 10, 0, false).GetComponent<AiBullet>();
        Destroy(place);
        AIEnemy boss = Place(AiEnemyId.boss18, 3, 6, 0);
        (hero.moveDirection, hero.endPoint) = (0, new Vector3(2, 0, 6));
        boss.ReduceBloodVolume(1000, true);
        Until("the boss's leap", () => boss.jumpIng);
        RunDlg.instance.BtnClick(RunDlg.instance.stopBtn);
        (Vector3, Vector3, float) before = (shot.transform.position, boss.transform.position, 2);
        host.Step(90);
        // Called directly in the pause, this must leave the hero at two hearts.
        guard.PlayerReduceBloodVolume();
        Assert.Equal(before, (shot.transform.position, boss.transform.position, hero.bloodVolume));
        FindObjects<Button>().First(b => b.name == "CloseBtn").onClick.Invoke();
        // Both the shot and the leap must finish after the pause, which shows that they were held
        // and not dropped.
        Until("the hit", () => hero.bloodVolume < 2 && !boss.jumpIng);
    }

    sealed class Near : IEqualityComparer<(float, float)>
    {
        public bool Equals((float, float) a, (float, float) b) => Math.Abs(a.Item1 - b.Item1) < 0.001f && Math.Abs(a.Item2 - b.Item2) < 0.001f;
        /// <summary>
        /// Values that are nearly equal must share a hash, and no rounding ensures that at its
        /// borders, so one constant serves for all.
        /// </summary>
        public int GetHashCode((float, float) x) => 0;
    }

    [Fact]
    public void A_sheet_of_enemies_becomes_blocks_with_what_is_missing_filled_in()
    {
        // The first cell opens block "7". Cell 1 is the enemy, cells 3 and 4 are attack and hp, 8
        // the range of sight, 9 and 10 the ground, 14 and 15 the speeds, and 16 the time of the
        // whole level.
        string[] first = ["7", "14", "1", "2", "30", "4", "5", "40", "2.5", "6", "8", "1", "2", "3", "50", "1.25", "90", "0", "0", "0", "0", "0", "0"];
        // An empty first cell keeps this row in the block above it. Cells left null take defaults,
        // such as 100 hp and a view of 35 degrees.
        var further = new string[23];
        (further[1], further[17], further[18], further[19], further[20], further[21], further[22]) = ("3", "1", "2", "3", "4", "5", "6");
        var table = new EnemyPropConfig();
        table.ReSetData(null, [[.. first], [.. further]]);
        EnemyPropInfo level = table.GetInfo("7");
        // Keys are compared as text, not as numbers.
        Assert.Null(table.GetInfo("07"));
        Assert.Equal((6, 8, 90, 2), (level.groundTpye, level.groundColor, level.allTime, level.nemyPropItemList.Count));
        EnemyPropItem one = level.nemyPropItemList[0], two = level.nemyPropItemList[1];
        Assert.Equal((14, 2, 30f, 2.5f, 50, 1.25f), (one.enemyID, one.atk, one.hp, one.vision_range, one.attackSpeed, one.moveSpeed));
        Assert.Equal((3, 0, 50, 100f, 35f, 1.2f, 60, 1.5f, 6), (two.enemyID, two.enemyType, two.atk, two.hp, two.vision_angle, two.vision_range, two.attackSpeed, two.moveSpeed, two.ai17AtkTime3Num));
    }
}
