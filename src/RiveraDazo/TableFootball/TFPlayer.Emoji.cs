/*
 * Shows a happy or angry face in a bubble over a figure. PlayEmoji picks a random face and starts
 * ShowEmoji, which waits, animates the bubble and hides it; HideEmoji breaks that off. Both stop
 * emojiHandle first, since two runs would fight over the one bubble.
 */
using System.Collections;

namespace RiveraDazo.TableFootball;

public partial class TFPlayer
{
    public enum EmojiType { Anger, Happy }

    const float EmojiTime = 1.9f;

    RunningTask emojiHandle;
    public Sprite[] happyEmojiSprites = [], angerEmojiSprites = [];

    /// <summary>A bubble with a face as its first child.</summary>
    public AlignComponet emoji;
    Vector3 initEmojiPosition;

    public void PlayEmoji(EmojiType type, float delay)
    {
        emojiHandle?.Stop();
        Sprite[] faces = type == EmojiType.Happy ? happyEmojiSprites : angerEmojiSprites;
        emoji.transform.GetChild(0).GetComponent<SpriteRenderer>().sprite = faces[Chance.Range(0, faces.Length)];
        emojiHandle = StartTask(ShowEmoji(delay, EmojiTime, () => emojiHandle = null));
    }

    void HideEmoji()
    {
        emojiHandle?.Stop();
        emojiHandle = null;
        // A stopped task no longer reaches its own hiding step, so it is done here.
        emoji.gameObject.SetActive(false);
        emoji.transform.position = initEmojiPosition;
    }

    IEnumerator ShowEmoji(float delay, float time, Action callback)
    {
        yield return Wait.Seconds(delay);
        SpriteRenderer bubble = emoji.GetComponent<SpriteRenderer>(), face = emoji.transform.GetChild(0).GetComponent<SpriteRenderer>();
        emoji.gameObject.SetActive(true);
        for (float t = 0; t < time; t += Clock.deltaTime)
        {
            // Grows from 3 to 5 in the first 0.6 seconds, while the rise of 5 units takes the
            // whole time.
            float scale = 3 + 2 * Maths.Clamp01(t / 0.6f);
            emoji.transform.localScale = new Vector3(scale, scale, 1);
            emoji.transform.position = initEmojiPosition + new Vector3(0, 5 * Maths.Clamp01(t / time), 0);
            // Fully opaque until half a second is left, then fading: with 0.25 seconds left, alpha
            // is 0.5.
            bubble.color = face.color = new Color(1, 1, 1, Maths.Clamp01((time - t) * 2));
            yield return null;
        }
        emoji.gameObject.SetActive(false);
        callback();
    }
}
