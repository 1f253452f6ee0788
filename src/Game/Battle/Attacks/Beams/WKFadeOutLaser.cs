/*
 * Fades beams and muzzles with tweens kept in running, or puts them back at once to the set sizes.
 * Both ways stop the old tweens first, or an unfinished fade would go on shrinking what Restore
 * has just reset.
 */
namespace Torvane;

/// <summary>Beams that fade with their muzzles and hurt no more, and come back.</summary>
public sealed class WKFadeOutLaser : Component
{
    public LineRenderer[] beams = [];
    public Transform[] muzzles = [];
    public Collider[] cols = [];
    public float oriLaserWidth = 1, oriMuzzleSize = 1;
    public float duration = 0.2f, durationMult = 1;

    readonly List<Tween> running = [];

    public void FadeOut()
    {
        Stop();
        // Starts from the present width, so a repeated call goes on from there.
        foreach (var beam in beams)
            if (beam != null)
                running.Add(Tweens.Drive(beam, beam.Width, 0, duration * durationMult, width => beam.Width = width));
        foreach (var muzzle in muzzles)
            if (muzzle != null)
                running.Add(muzzle.ScaleTo(0, duration * durationMult));
        // The colliders go off at once, while the picture still fades for 0.2 seconds by default.
        Switch(false);
    }

    public void Restore()
    {
        Stop();
        foreach (var beam in beams)
            beam?.Width = oriLaserWidth;
        foreach (var muzzle in muzzles)
            muzzle?.LocalScale = new(oriMuzzleSize);
        Switch(true);
    }

    void Switch(bool isOn)
    {
        foreach (var col in cols)
            col.On = isOn;
    }

    void Stop()
    {
        foreach (var fade in running)
            fade.Stop();
        running.Clear();
    }
}
