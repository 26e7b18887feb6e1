/*
 * Keeps a queue that Update walks from the front each frame, starting, updating and removing
 * effects. One that has not ended holds back those behind it, unless its next flag is set.
 */
namespace BallSmash;

/// <summary>Runs effects on its object, one after another.</summary>
public class EffectProc : Component
{
    [NotStored] public List<Effect> listEffects = new();

    public void AddEffect(Effect effect)
    {
        effect.SetTargetObj(gameObject);
        listEffects.Add(effect);
    }

    public bool HasEffects() => listEffects.Count > 0;
    public Effect BackEffect() => listEffects.LastOrDefault();
    public void ClearEffects() => listEffects.Clear();

    public override void Update() => UpdateEffects();

    void UpdateEffects()
    {
        for (int i = 0; i < listEffects.Count;)
        {
            Effect effect = listEffects[i];
            if (!effect.isStarted) effect.Start();
            effect.Update();
            // Removal shifts the following effect to index i, so i stays and that effect starts in
            // the same frame.
            if (effect.IsEnd()) listEffects.Remove(effect);
            else if (effect.IsNext()) i++;
            else break;
        }
    }
}
