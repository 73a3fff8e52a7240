/*
 * Handles several tweeners with one call, and lets an outside clock such as UTweenGroup set time
 * and direction.
 */
namespace Tessaroon.Client;

public partial class UTweener
{
    /// <summary>The one that ends last.</summary>
    public static UTweener? MaxTweener(IEnumerable<UTweener> tweeners) => tweeners.MaxBy(each => each.m_delay + each.m_duration);

    public static void PlayTweener(IEnumerable<UTweener> tweeners, bool resetToBeginning)
    {
        foreach (var tweener in tweeners) tweener.Play(resetToBeginning);
    }

    /// <summary>They land on their end values either way.</summary>
    public static void StopTweener(IEnumerable<UTweener> tweeners, bool resetToEnd)
    {
        foreach (var tweener in tweeners)
        {
            // Stopped first, so that it no longer runs when the end values are set.
            tweener.Stop();
            tweener.ResetToEnd();
        }
    }

    /// <summary>
    /// Only stores the time; no value is applied here.
    /// </summary>
    public void SetTime(float time) => m_time = time;

    public bool GetBackward() => m_bBackward;

    public void SetBackward(bool backward) => m_bBackward = backward;
}
