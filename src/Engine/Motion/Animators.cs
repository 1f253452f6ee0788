/*
 * Steps the animators that join in OnEnabled and leave in OnDisabled. A leaver's entry only
 * becomes null, so places stay valid during a pass, and Step closes the gaps afterwards.
 */
namespace Torvane.Engine;

/// <summary>All animators at work, in the order in which they were shown.</summary>
static class Animators
{
    static readonly List<Animator> playing = [];

    public static void Add(Animator animator)
    {
        animator.place = playing.Count;
        playing.Add(animator);
    }

    public static void Remove(Animator animator)
    {
        if (animator.place >= 0)
            playing[animator.place] = null;
        animator.place = -1;
    }

    public static void Step()
    {
        // Taken before the loop, so an animator added during this pass gets its first step in the
        // next.
        var count = playing.Count;
        for (var i = 0; i < count; i++)
        {
            if (playing[i] is not { } animator)
                continue;
            try
            {
                animator.Step();
            }
            catch (Exception exception)
            {
                Log.Error(exception, animator.ToString());
            }
        }

        // Each place follows its animator: [A, null, C] becomes [A, C], and C's place goes from 2
        // to 1.
        var kept = 0;
        for (var i = 0; i < playing.Count; i++)
            if (playing[i] is { } animator)
            {
                animator.place = kept;
                playing[kept++] = animator;
            }
        playing.RemoveRange(kept, playing.Count - kept);
    }

    public static void Reset()
    {
        foreach (var animator in playing)
            if (animator is not null)
                animator.place = -1;
        playing.Clear();
    }
}
