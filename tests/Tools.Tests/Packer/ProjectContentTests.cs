/*
 * Starts from the project's own install folder and opens its scenes, two by number and the sample
 * by name. In the sample, one lamp answers the button and another the clip, so the two are told
 * apart by when they light.
 */
using Engine.Testing;
using Ostrel.Base;
using Packer;

namespace Tools.Tests.Packer;

/// <summary>The content of this project has no fault, and its scenes run.</summary>
public sealed class ProjectContentTests() : EngineTest(new HostOptions { installFolder = ProjectContent.InstallFolder })
{
    [Theory, InlineData(0, "startup"), InlineData(1, "main")]
    public void Numbered_scenes_open(int number, string name)
    {
        Ostrel.Sdk.BasicPhone.Register();
        // There is no server here.
        AssetBundleManager.s_IsLocalReviewing = true;
        AssetBundleManager.serverUpdateJson = "{}";
        SceneRequest request = Engine.Scenes.Load(number);
        host.Step(10);
        Assert.Equal(name, request.scene.name);
        Assert.NotNull(Camera.main);
    }

    [Fact]
    public void The_sample_hears_its_button_and_its_clip()
    {
        Engine.Scenes.Load("sample");
        host.Step(2);
        var lamps = FindObject<Gallery.CallLamps>();
        // An overlay has one unit a pixel.
        Vector2 button = FindObject<Button>().transform.position;
        // The lamp must be dark at first, or its light after the press would prove nothing.
        Assert.NotEqual(lamps.lit, lamps.lamps[0].color);

        Input.Inject(new InputEvent(InputEvent.Kind.Press, button));
        Input.Inject(new InputEvent(InputEvent.Kind.Release, button));
        host.Step(3);
        Assert.Equal(lamps.lit, lamps.lamps[0].color);
        // Three frames are enough for the button but too early for the clip, which lights its lamp
        // within the next second.
        Assert.NotEqual(lamps.lit, lamps.lamps[1].color);
        host.StepSeconds(1);
        Assert.Equal(lamps.lit, lamps.lamps[1].color);
    }
}
