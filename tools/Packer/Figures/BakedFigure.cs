using Engine;

namespace Packer.Figures;

/// <summary>Walks a figure through its clips and writes down, frame by frame, where its points and bones are.</summary>
sealed class BakedFigure
{
    /// <summary>Each half of a packed normal has so many steps; both fit into one number exactly.</summary>
    const int NormalSteps = 4096;

    readonly Figure figure;
    readonly Mesh mesh;

    // Parents stand before their children, as when a skeleton's transforms are listed.
    readonly List<string> order = new();
    readonly List<Vector4> points = new(), bones = new();

    /// <summary>With the first frame among the bones and that among the points, which are written for every second frame: they are many.</summary>
    public readonly List<(int start, int frames, int pointStart, bool loop)> Clips = new();

    public BakedFigure(Figure figure, Mesh mesh)
    {
        (this.figure, this.mesh) = (figure, mesh);
        void List(string parent)
        {
            foreach ((string name, _, _) in figure.Bones.Where(b => b.parent == parent))
            {
                order.Add(name);
                List(name);
            }
        }
        List("");
    }

    public int BoneCount => order.Count;
    int frames => bones.Count / (3 * BoneCount);
    int pointFrames => points.Count / mesh.vertexCount;

    public void Bake(Clip clip, int framesPerSecond)
    {
        int count = 2 * Math.Max(1, (int)MathF.Round(clip.length * framesPerSecond / 2)) + 1;
        Clips.Add((frames, count, pointFrames, clip.loop));
        for (int i = 0; i < count; i++)
        {
            Dictionary<string, Matrix> pose = Pose(clip, clip.length * i / (count - 1));
            foreach (string bone in order)
                for (int row = 0; row < 3; row++) bones.Add(pose[bone].GetRow(row));
            if (i % 2 == 0) WritePoints(pose);
        }
    }

    /// <summary>Where each bone stands in the figure.</summary>
    Dictionary<string, Matrix> Pose(Clip clip, float time)
    {
        var placed = new Dictionary<string, Matrix>();
        foreach (string bone in order)
        {
            string parent = figure.Bones.First(b => b.name == bone).parent, path = figure.Path(bone);
            Vector3 at = figure.Place(bone) - (parent.Length == 0 ? default : figure.Place(parent)), turn = default, scale = Vector3.one;
            foreach (ClipTrack track in clip.tracks.Where(t => t.path == path))
            {
                float value = track.curve.Evaluate(time);
                int axis = track.field[^1] - 'x';
                if (track.field.StartsWith("at", StringComparison.Ordinal)) at[axis] = value;
                else if (track.field.StartsWith("turn", StringComparison.Ordinal)) turn[axis] = value;
                else scale[axis] = value;
            }
            Matrix own = Matrix.Pose(at, Rotation.Euler(turn), scale);
            placed[bone] = parent.Length == 0 ? own : placed[parent] * own;
        }
        return placed;
    }

    void WritePoints(Dictionary<string, Matrix> pose)
    {
        Matrix[] moves = [.. figure.Bones.Select((b, i) => pose[b.name] * mesh.rawBindPoses[i])];
        for (int i = 0; i < mesh.vertexCount; i++)
        {
            Vector3 at = default, normal = default;
            for (int k = 0; k < 4; k++)
            {
                float share = mesh.rawWeights[i].Share(k);
                if (share <= 0) continue;
                Matrix move = moves[mesh.rawWeights[i].Bone(k)];
                at += move.MultiplyPoint3x4(mesh.rawVertices[i]) * share;
                normal += move.MultiplyVector(mesh.rawNormals[i]) * share;
            }
            points.Add(new Vector4(at.x, at.y, at.z, Pack(normal)));
        }
    }

    /// <summary>A direction as a place on a square: the eight sides of an octahedron, unfolded.</summary>
    static float Pack(Vector3 n)
    {
        float sum = MathF.Abs(n.x) + MathF.Abs(n.y) + MathF.Abs(n.z);
        if (sum == 0) (n, sum) = (Vector3.up, 1);
        float x = n.x / sum, y = n.y / sum;
        if (n.z < 0) (x, y) = ((1 - MathF.Abs(y)) * (x < 0 ? -1 : 1), (1 - MathF.Abs(x)) * (y < 0 ? -1 : 1));
        return Step(x) * NormalSteps + Step(y);

        static float Step(float v) => MathF.Round((v * 0.5f + 0.5f) * (NormalSteps - 1));
    }

    /// <summary>A row a frame, a pixel a point: its place and its normal.</summary>
    public byte[] Points() => NumberPictureReader.Write(mesh.vertexCount, pointFrames, points.ToArray());

    /// <summary>A row a frame, three pixels a bone: the rows of its matrix.</summary>
    public byte[] Bones() => NumberPictureReader.Write(3 * BoneCount, frames, bones.ToArray());

    /// <summary>For each point its bones, then how much each moves it; the third row says for each bone where it rests and which place it has among those of a frame.</summary>
    public byte[] Skin()
    {
        int width = Math.Max(mesh.vertexCount, BoneCount);
        var rows = new Vector4[3 * width];
        for (int i = 0; i < mesh.vertexCount; i++)
        {
            BoneWeight w = mesh.rawWeights[i];
            rows[i] = new Vector4(w.bone0, w.bone1, w.bone2, w.bone3);
            rows[width + i] = new Vector4(w.weight0, w.weight1, w.weight2, w.weight3);
        }
        for (int i = 0; i < BoneCount; i++)
        {
            (string name, _, Vector3 at) = figure.Bones[i];
            rows[2 * width + i] = new Vector4(at.x, at.y, at.z, order.IndexOf(name));
        }
        return NumberPictureReader.Write(width, 3, rows);
    }
}
