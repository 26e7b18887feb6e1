/*
 * Follows the arrival demo by the clock: after 3 seconds the car is in the middle, has honked once
 * and glows, and after 6.9 seconds it is off to the right and the glow is gone.
 */
using Engine.Testing;
using Gallery;
using Packer;

namespace Tools.Tests.Kit;

public class ArrivalTests() : EngineTest(new HostOptions { installFolder = ProjectContent.InstallFolder })
{
    [Fact]
    public void The_car_comes_and_honks_and_goes()
    {
        Demo.Open<Arrival>();
        host.StepSeconds(3);
        Transform car = GameObject.Find("Drive").transform;
        Assert.InRange(car.position.x, -1, 1);
        Assert.Equal(1, FindObject<Arrival.Horn>().honks);
        Assert.NotNull(GameObject.Find("Glow"));
        host.StepSeconds(3.9);
        Assert.InRange(car.position.x, 7, 10);
        Assert.Null(GameObject.Find("Glow"));
    }
}
