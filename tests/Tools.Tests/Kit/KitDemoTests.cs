/*
 * Plays demos from their opening to their end, some without any input, and compares what is left
 * in the world between rounds. A demo that leaves objects behind shows up as a count that grows or
 * as a world that is not empty.
 */
using Engine.Testing;
using Gallery;
using Packer;

namespace Tools.Tests.Kit;

/// <summary>Small games on the kits start, end and start again.</summary>
public class KitDemoTests() : EngineTest(new HostOptions { installFolder = ProjectContent.InstallFolder })
{
    [Theory]
    [InlineData(typeof(LaunchCoins))]
    [InlineData(typeof(GandryCoins))]
    [InlineData(typeof(UnitCoins))]
    public void The_coin_game_is_won_and_opened_again(Type demo)
    {
        var game = (CoinGame)new GameObject("demo").AddComponent(demo);
        int objects = 0;
        for (int round = 2; round < 5; round++)
        {
            // Waits a second at a time, up to 20, so a game that is never won fails at the next
            // line and does not hang.
            for (int second = 0; game.round < round && second < 20; second++) host.StepSeconds(1);
            Assert.Equal(round, game.round);
            host.StepSeconds(1);
            // Nothing of an earlier round is left.
            int now = FindObjects<Transform>(inactiveToo: true).Length;
            // Round 2 gives the first count; rounds 3 and 4 must match the one before.
            if (round > 2) Assert.Equal(objects, now);
            objects = now;
        }
    }

    [Fact]
    public void A_touch_changes_the_sides_of_all_tweens()
    {
        Demo.Open<TweenKit>();
        host.Step(2);
        Input.Inject(new(InputEvent.Kind.Press, new Vector2(540, 600)));
        // Without a touch they begin half a second after the start.
        host.StepSeconds(0.4);
        // Only 0.4 seconds have passed, less than the untouched wait, so a star this large owes it
        // to the touch.
        Assert.True(GameObject.Find("star").transform.localScale.x > 0.5f);
    }

    [Fact]
    public void Nothing_is_left_of_the_armoury_and_it_opens_again()
    {
        // The second pass shows that opening works after everything was destroyed.
        for (int round = 0; round < 2; round++)
        {
            Armoury armoury = Demo.Open<Armoury>();
            host.Step(40);
            void Press(string name)
            {
                FindObjects<Button>().First(button => button.name == name).onClick.Invoke();
                host.Step(40);
            }
            Press("m_Btn_Back");
            Assert.StartsWith("Dagger", armoury.window.holder.Model.name);
            Press("m_Btn_Take");
            Press("m_Btn_Close");
            DestroyNow(armoury.gameObject);
            host.Step();
            Assert.Empty(FindObjects<Transform>(inactiveToo: true));
        }
    }
}
