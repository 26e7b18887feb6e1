/*
 * Checks how a machine's facts and the player's choices become picture settings, and how single
 * effects apply themselves and are undone. Some tests only compare calculated numbers; others
 * build a few objects, step the host so that their components run, and look at shared state such
 * as Quality, Clock and Surroundings. CustomQualitySettings holds a chosen preset back until Apply
 * is called, while objects in the scene hear of a new level through DispatchQualityLevelChanged.
 */
namespace Map.Tests;

public class QualityTests : MapTest
{
    /// <summary>
    /// The second row rates High, and each other row changes one fact of it: a frequency of 0
    /// leaves the level unknown, missing features give Medium, a frequency of 1600 gives Low, and
    /// graphics of 0 give VeryLow however good the rest is.
    /// </summary>
    [Theory]
    [InlineData(0, 8, 8192, 4096, 50, true, eDeviceLevel.Unknow)]
    [InlineData(2600, 8, 8192, 4096, 50, true, eDeviceLevel.High)]
    [InlineData(2600, 8, 8192, 4096, 50, false, eDeviceLevel.Medium)]
    [InlineData(1600, 8, 8192, 4096, 50, true, eDeviceLevel.Low)]
    [InlineData(2600, 8, 8192, 0, 50, true, eDeviceLevel.VeryLow)]
    public void Machines_are_rated(int frequency, int processors, int memory, int graphics, int shaders, bool features, eDeviceLevel level) =>
        Assert.Equal(level, new DeviceFacts(frequency, processors, memory, graphics, shaders, features).Rate());

    /// <summary>
    /// Both sides shrink by the same share: 2400 by 1080 at 0.6 is 1440 by 648, and at 0.51 the
    /// height of 550.8 becomes 551. Even Src brings 3200 by 1440 down to about 1920 across, while
    /// 1920 by 1080 stays as it is.
    /// </summary>
    [Theory]
    [InlineData(2400, 1080, eDeviceLevel.High, eResolution.Low, 1440, 648)]
    [InlineData(2400, 1080, eDeviceLevel.High, eResolution.Medium, 960, 432)]
    [InlineData(2400, 1080, eDeviceLevel.Low, eResolution.Low, 1224, 551)]
    [InlineData(1080, 2400, eDeviceLevel.Unknow, eResolution.Src, 864, 1920)]
    [InlineData(3200, 1440, eDeviceLevel.High, eResolution.Src, 1921, 865)]
    [InlineData(1920, 1080, eDeviceLevel.High, eResolution.Src, 1920, 1080)]
    public void Pictures_are_as_large_as_the_machine_bears(int width, int height, eDeviceLevel level, eResolution resolution, int w, int h)
    {
        var settings = new GameObject("settings").AddComponent<CustomQualitySettings>();
        settings.Measure(width, height);
        (settings.deviceLevel, settings.resolution) = (level, resolution);
        settings.GetFullResolution(out int foundW, out int foundH);
        Assert.Equal((w, h), (foundW, foundH));
    }

    [Fact]
    public void Choices_wait_until_they_are_applied()
    {
        CustomQualitySettings settings = CustomQualitySettings.Inst;
        settings.ppProfile = new PostProfile { bloom = new BloomSettings() };
        host.Step();
        Assert.Same(settings, CustomQualitySettings.Inst);
        settings.SetPreset(ePreset.HighQuality);
        Assert.False(settings.ppProfile.bloom.active);
        settings.Apply();
        Assert.Equal((true, 45, 50f, true), (settings.ppProfile.bloom.active, Clock.targetFrameRate, Quality.shadowDistance, Shader.IsKeywordEnabled("_CUSTOM_QL_300")));
        // The device level lowers the quality but leaves the preset's name as it was. Choosing
        // that same preset again therefore counts as no change, and the quality stays Low.
        settings.SetInfoByDeviceLevel(eDeviceLevel.VeryLow);
        Assert.Equal((eQualityLevel.Low, ePreset.HighQuality), (settings.qualityLevel, settings.preset));
        settings.SetPreset(ePreset.HighQuality);
        Assert.Equal(eQualityLevel.Low, settings.qualityLevel);
        Assert.StartsWith("preset:HighQuality\nqualityLevel:Low\n", settings.Dump());
    }

    [Fact]
    public void Things_follow_the_quality_that_scripts_choose()
    {
        GameObject tree = new("tree"), grass = new("grass"), light = new("light", typeof(Light));
        var display = tree.AddComponent<ControlRendererDisplay>();
        display.mediumHideList = [grass];
        var shadows = light.AddComponent<ControlLightShadowResolution>();
        shadows.scale = 2;
        // The camera has its mode before ControlDepthMode joins it, and level 3 has to bring this
        // mode back after the lower levels took it away.
        camera.depthTextureMode = DepthTexture.Depth;
        camera.gameObject.AddComponent<ControlDepthMode>();
        host.Step();
        (bool, bool, int, DepthTexture) Now(int level)
        {
            Ostrel.Script.UIInterface.DispatchQualityLevelChanged(level);
            return (tree.activeSelf, grass.activeSelf, light.GetComponent<Light>().shadowResolution, camera.depthTextureMode);
        }
        Assert.Equal((false, true, 1024, DepthTexture.None), Now(1));
        Assert.Equal((true, false, 2048, DepthTexture.None), Now(2));
        Assert.Equal((true, true, 2048, DepthTexture.Depth), Now(3));
    }

    [Fact]
    public void The_world_bends_with_the_distance()
    {
        var control = new GameObject("curve").AddComponent<CurveWorldControl>();
        camera.transform.SetPose(Vector3.zero, Rotation.identity);
        (control.on, control.cam) = (true, camera);
        var stone = new GameObject("stone").AddComponent<CurveWorldGameObjectHelper>();
        stone.transform.position = new Vector3(0, 0, 100);
        host.Step(2);
        // The stone, 100 ahead of the camera, sinks by 5, while a point behind the camera stays
        // where it is.
        Assert.Equal(new Vector3(0, -5, 100), stone.transform.position);
        Assert.Equal(new Vector3(0, 0, -10), control.WorldPosToCurveWorldPos(new Vector3(0, 0, -10)));
        // Without a camera the control switches itself off, and the stone has to return to its
        // true place instead of staying bent.
        control.cam = null;
        host.Step(2);
        Assert.Equal((false, new Vector3(0, 0, 100)), (control.on, stone.transform.position));
    }

    [Fact]
    public void A_template_brings_its_painted_light_and_takes_it_away()
    {
        Picture known = new(1, 1), own = new(1, 1);
        Surroundings.lightmaps = [new Lightmap(known), new Lightmap(new Picture(1, 1))];
        var house = new GameObject("house", typeof(MeshRenderer));
        // The house stays inactive until both sets are filled, so that the component finds them
        // when SetActive(true) wakes it.
        house.SetActive(false);
        var info = house.AddComponent<PrefabLightmapInfo>();
        Renderer walls = house.GetComponent<Renderer>();
        info.lightmapBakingSet = [new() { lightmapColor = own }, new() { lightmapColor = known }];
        info.rendererSet = [new() { renderer = walls, lightmapIndex = 0 }, new() { renderer = walls, lightmapIndex = 9 }];
        house.SetActive(true);
        Expect("house lightmapIndex:9 越界, max count;2");
        // The picture known is in the list already, so only own is added, at index 2, and the
        // renderer gets that index for its 0. The entry with index 9 is reported and changes
        // nothing, although it names the same renderer.
        Assert.Equal((3, 2), (Surroundings.lightmaps.Count, walls.lightmapIndex));
        house.SetActive(false);
        Assert.Equal(2, Surroundings.lightmaps.Count);
    }

    /// <summary>
    /// The expected values follow from log2(960) = 9.9069. Diffusion 7 takes 3 off, which leaves
    /// 6.9069: 6 levels and a scale of 0.5 + 0.9069. Diffusion 12 counts as 10 and takes nothing
    /// off, so there are 9 levels. For a single pixel the result would be -3, and it is held at 1
    /// level.
    /// </summary>
    [Theory]
    [InlineData(960, 540, 7, 6, 1.4069f)]
    [InlineData(960, 540, 12, 9, 1.4069f)]
    [InlineData(1, 1, 7, 1, 0.5f)]
    public void Bloom_reaches_as_far_as_the_picture_is_large(int width, int height, float diffusion, int levels, float scale)
    {
        (int found, float foundScale) = BloomStandalone.Levels(width, height, diffusion);
        Assert.Equal(levels, found);
        Assert.Equal(scale, foundScale, 0.001f);
    }

    [Fact]
    public void Outlines_follow_what_joined_them()
    {
        var outline = camera.gameObject.AddComponent<OutlinePP>();
        outline.mat = new Material("Outline");
        var hero = new GameObject("hero", typeof(MeshRenderer)).AddComponent<OutlineRendererExtractor>();
        hero.Join(outline);
        // Joining a second time must not add a second element, or one would be left over when the
        // hero is destroyed.
        hero.Join(outline);
        Assert.Equal(1, outline.outlineElementCount);
        host.Step(2);
        DestroyNow(hero.gameObject);
        Assert.Equal(0, outline.outlineElementCount);
        host.Step(2);
        outline.mat = null;
        outline.OutlineColor = Color.blue;
        host.Step();
        Expect("Outline.mat == null");
    }

    [Theory]
    [InlineData(10, 20)]
    [InlineData(-5, 0)]
    public void Fur_has_more_shells_when_it_is_near(float distance, int shells)
    {
        var fur = new GameObject("cat", typeof(MeshRenderer)).AddComponent<Fur.FurCtrl>();
        var material = new Material(ShaderText("float _FurCountMin 4\nfloat _FurCountMax 20\nfloat _FurCount 0"));
        (fur.Renderer.sharedMaterial, ((MeshRenderer)fur.Renderer).sharedMesh) = (material, Shapes.Get(ShapeKind.RoundedBox));
        fur.transform.localScale = Vector3.one * 20;
        // For a distance of 10 the centre lies 20 ahead of the camera, where the material's
        // maximum of 20 shells is due. For -5 it lies 25 behind, where none are drawn; this 0 is
        // below the material's minimum of 4.
        fur.transform.position = camera.transform.position + camera.transform.forward * (distance + (distance < 0 ? -20 : 10));
        fur.OnPreRenderHandle_By_ScreenHeightFraction(camera, fur.Renderer, out int count);
        Assert.Equal((shells, shells), (count, material.GetInt("_FurCount")));
    }

    static Shader ShaderText(string values)
    {
        // The reader is found by its name and its two string parameters, so renaming it or
        // changing them breaks this only when the test runs: GetType or GetMethod then gives null.
        // The null passed to Invoke means that the method is static.
        System.Reflection.MethodInfo read = typeof(Shader).Assembly.GetType("Engine.ShaderText").GetMethod("Read", [typeof(string), typeof(string)]);
        return (Shader)read.Invoke(null, ["fur.shader", "shader Fur\n" + values + "\nfragment\nvoid main() { pixel = vec4(1); }"]);
    }
}
