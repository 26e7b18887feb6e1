using System.Text;
using System.Text.Json;
using static System.FormattableString;

namespace Art;

/// <summary>
/// All levels, from "levels.map". The first row of a level says how much more time it gives than a perfect run needs, and, where
/// there is a rival, the size in which he strolls: 0 for the best of runs. The other rows are pieces of the road.
/// </summary>
sealed class DazidAzuCourses : Generator
{
    const string Folder = "riveradazo/dazidazu/", Space = "DazidAzu.";

    /// <summary>A change of size costs the player so much, in seconds.</summary>
    const float Change = 0.3f;

    public override IEnumerable<GeneratedFile> Make()
    {
        foreach ((int i, string[] rows) in LevelMaps(Folder).Index())
        {
            int number = i + 1;
            string[] head = rows[0].Split(' ');
            float patience = float.Parse(head[0]);
            var course = new CourseWriter(i);
            foreach (string word in rows[1..].SelectMany(row => row.Split(' '))) course.Add(word);
            course.Finish();
            (double at, float size)[] best = [.. course.plan.Run(0)];
            double limit = Math.Ceiling((best[^1].at + best.Length * Change) * patience);

            yield return File($"courses/road{number}.mesh", course.Mesh);
            yield return File($"courses/lane{number}.prefab", $"""
                from: {Folder}runner/lane.prefab
                name: lane
                children:
                  - name: road
                    components: [{"{"}type: MeshRenderer, mesh: {Folder}courses/road{number}.mesh, materials: [art/white.mat]{"}"}]
                {course.Things}
                """);
            string rival = "";
            if (head.Length > 1)
            {
                (double at, float size)[] run = [.. course.plan.Run(float.Parse(head[1]))];
                yield return File($"courses/rival{number}.json", JsonSerializer.Serialize(new DazidAzu.AiData { Times = [.. run[..^1].Select(step => Math.Round(step.at * 1000))], SliderValues = [.. run[..^1].Select(step => step.size)] }));
                rival = $"  - {{from: {Folder}courses/lane{number}.prefab, name: rival, set: {{$root.{Space}DazidAzuMgr: {{IsAi: true, AiDat: {Folder}courses/rival{number}.json}}, $camera: {{active: false}}, $steps: {{active: false}}}}}}\n";
            }
            yield return File($"courses/course{number}.prefab", $"name: course\nchildren:\n  - {{from: {Folder}courses/lane{number}.prefab{(rival.Length > 0 ? ", set: {$camera.Camera: {fieldOfView: 62}}" : "")}}}\n{rival}  - {{from: {Folder}scenery.prefab}}\n");
            yield return File($"prefab/levelcomponents/{number}.prefab", Invariant($$"""
                from: {{Folder}}level.prefab
                name: Level{{number}}
                components: [{type: {{Space}}LevelMgr, PrefabLevel: {{Folder}}courses/course{{number}}.prefab, ObjScene: $course, PrefabAudio: {{Folder}}sounds.prefab, LimitTime: {{limit}}, Skins: [0, 1, 2, 3]}]
                children:
                  - {id: course, from: {{Folder}}courses/course{{number}}.prefab}

                """));
        }
    }

    static GeneratedFile File(string name, string text) => new(Folder + name, Encoding.UTF8.GetBytes(text));
}
