namespace Torvane;

// One effect at many places, one after another.
public partial class WKUtils
{
    readonly Dictionary<Particles, Queue<WKPair_Vector3_AudioClip>> _multiFxDic = [];

    /// <summary>Plays the effect at each place, one in a frame. More places may be added while it goes on.</summary>
    public static void PlayMultiFx(Particles ps, IEnumerable<WKPair_Vector3_AudioClip> positions)
    {
        if (ps == null)
            return;
        var queues = instance._multiFxDic;
        var isNew = !queues.TryGetValue(ps, out var queue);
        if (isNew)
            queues.Add(ps, queue = new());
        foreach (var place in positions)
            queue.Enqueue(place);
        if (isNew)
            instance.Run(instance._PlayMultiFxCor(ps, queue));
    }

    IEnumerator<Wait> _PlayMultiFxCor(Particles ps, Queue<WKPair_Vector3_AudioClip> queue)
    {
        while (ps != null && queue.TryDequeue(out var place))
        {
            ps.Transform.Position = place.position;
            ps.Play();
            if (place.audio != null)
                SoundManager.Instance.PlaySoundFx(place.audio);
            if (queue.Count > 0)
                yield return Wait.Frame;
        }
        _multiFxDic.Remove(ps);
    }
}
