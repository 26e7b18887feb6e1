
namespace Games.Tests;

public class ArmyShooterTests : ClientTest
{
    double fallen => (double)scripts.Run("return require('games').current.reached")[0];

    [Fact]
    public void Archers_shoot_only_at_whom_they_are_led_to()
    {
        Open("armyshooter");
        host.Step(200);
        Assert.Equal(0, fallen);
        hand.Press(new Vector2(540, 500), after: 1);
        hand.Move(new Vector2(780, 500), after: 90);
        Assert.NotEqual(0, fallen);
    }

    /// <summary>Raiders never get to strike whoever is too quick for them: in these rhythms the last archer held out alone.</summary>
    [Theory]
    [InlineData(5, 110)]
    [InlineData(8, 90)]
    public void Running_back_and_forth_does_not_hold_the_clearing(int level, int frames) =>
        Assert.False(Play("armyshooter", level, frame => new Vector2(540 + 337.5f * MathF.Sin(frame * MathF.PI / frames), 500)));

    /// <summary>Raiders as x and z, seen by an archer at the origin. Each falls to one arrow.</summary>
    [Theory]
    [InlineData("{ 0, 12 }, { 2.5, 1 }", 2)]
    [InlineData("{ 0, 12 }, { 2.5, 9 }", 1)]
    [InlineData("{ 0.5, 12 }, { 0.5, 6 }, { 0, 8 }", 2)]
    [InlineData("{ 0, 18 }, { 5, 1 }", 0)]
    public void An_archer_shoots_at_the_nearest_before_him_and_at_who_stands_close(string raiders, int chosen) => Assert.Equal(chosen, (double)scripts.Run($$"""
        local field = require('army_field'):New()
        field.parts = { targets = { GetSoldierTarget = function() end } }
        for i, at in ipairs { {{raiders}} } do field.enemies[i] = { x = at[1], z = at[2], hp = 1, due = 0, number = i } end
        local target = field:aim { x = 0, z = 0 }
        return target and target.number or 0
        """)[0]);
}
