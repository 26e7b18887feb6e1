/*
 * Writes the mesh, lane, course and level prefab of each level from its map. The words of the road
 * rows go in order to one CourseWriter, and Finish is called before its Mesh and Things are read.
 * The outputs name one another by path, level to course, course to lane, lane to mesh, so a
 * renamed path has to change in the strings that use it as well.
 */
using static System.FormattableString;

namespace Art;

/// <summary>
/// All levels, from "levels.map". The first row of a level has its seconds, and "rival" where somebody runs beside the player; how
/// he runs was recorded and lies in "rivals". The other rows are pieces of the road.
/// </summary>
sealed class DazidAzuCourses : Generator
{
    const string Folder = "riveradazo/dazidazu/", Space = "DazidAzu.";

    public override IEnumerable<GeneratedFile> Make()
    {
        foreach ((int i, string[] rows) in LevelMaps(Folder).Index())
        {
            // Files count from 1 while CourseWriter gets the index from 0: the first map becomes
            // road1, lane1 and course1, beside rivals/1.json.
            int number = i + 1;
            string[] head = rows[0].Split(' ');
            var course = new CourseWriter(i);
            foreach (string word in rows[1..].SelectMany(row => row.Split(' '))) course.Add(word);
            course.Finish();
            // The head row has to begin with a whole number, as int.Parse throws on anything else.
            int limit = int.Parse(head[0]);

            yield return File($"courses/road{number}.mesh", course.Mesh);
            yield return File($"courses/lane{number}.prefab", $"""
                from: {Folder}runner/lane.prefab
                name: lane
                children:
                  - name: road
                    components: [{"{"}type: MeshRenderer, mesh: {Folder}courses/road{number}.mesh, materials: [art/white.mat]{"}"}]
                {course.Things}
                """);
            // A rival is the same lane prefab a second time, with its camera and steps switched
            // off.
            string rival = "";
            if (head.Contains("rival"))
                rival = $"  - {{from: {Folder}courses/lane{number}.prefab, name: rival, set: {{$root.{Space}DazidAzuMgr: {{IsAi: true, AiDat: {Folder}rivals/{number}.json}}, $camera: {{active: false}}, $steps: {{active: false}}, $player.DazidAzu.PlayerController: {{leastHeight: 1.8}}}}}}\n";
            // The course is raised by StartHeight and the scenery lowered by as much, so the
            // islands stay at their own height.
            yield return File($"courses/course{number}.prefab", $"name: course\nat: [0, {CourseWriter.StartHeight}, 0]\nchildren:\n  - {{from: {Folder}courses/lane{number}.prefab{(rival.Length > 0 ? ", set: {$view.DazidAzu.LaneView: {near: 45, far: 56, TrackedObjectOffset: [5, -6, -16]}, $player.DazidAzu.PlayerController: {leastHeight: 1.8}}" : "")}}}\n{rival}  - {{from: {Folder}scenery.prefab, at: [0, {-CourseWriter.StartHeight}, 0]}}\n");
            yield return File($"prefab/levelcomponents/{number}.prefab", Invariant($$"""
                from: {{Folder}}level.prefab
                name: Level{{number}}
                components: [{type: {{Space}}LevelMgr, PrefabLevel: {{Folder}}courses/course{{number}}.prefab, ObjScene: $course, PrefabAudio: {{Folder}}sounds.prefab, LimitTime: {{limit}}, Skins: [0, 1, 2, 3]}]
                children:
                  - {id: course, from: {{Folder}}courses/course{{number}}.prefab}

                """));
        }
    }

    static GeneratedFile File(string name, string text) => new(Folder + name, text);
}
