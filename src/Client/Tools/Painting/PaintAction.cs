namespace Dovvin.GOP;

/// <summary>One step of painting that can be taken back.</summary>
public class PaintAction
{
    public enum ActionType { Added, Removed }

    public ActionType type;
    public List<GameObject> paintObjects = new();
    public List<Vector3> positions = new(), rotations = new();

    public PaintAction(GameObject paintSubject, ActionType type) : this([paintSubject], type) { }

    public PaintAction(ICollection<GameObject> paintSubjects, ActionType type)
    {
        this.type = type;
        foreach (GameObject subject in paintSubjects)
        {
            if (subject == null) continue;
            paintObjects.Add(subject);
            positions.Add(subject.transform.position);
            rotations.Add(subject.transform.eulerAngles);
        }
    }

    // Kept: the argument changes nothing.
    public void Undo(bool ignoreGlueObjects)
    {
        for (int i = 0; i < paintObjects.Count; i++)
        {
            GameObject subject = paintObjects[i];
            if (subject == null) continue;
            if (type == ActionType.Added) DestroyNow(subject);
            else
            {
                subject.SetActive(true);
                subject.transform.SetPose(positions[i], Rotation.Euler(rotations[i]));
            }
        }
    }
}
