namespace Torvane;

/// <summary>A star of beams, never twice the same: how many, how wide, and how far and which way it turns.</summary>
public class WKRandomLaserGroup : Component
{
    const float Core = 0.5f;                      // the share of a beam's width that hurts

    public int[] numLasers = [4, 7];              // from the least to the most
    public float[] width = [2, 3], degrees = [360, 480];
    public float duration = 3;                    // of a turn
    public Transform rotateContainer;
    public Template prefabLaser;
    public Animator anim;                         // the turn keeps pace with it
    public Ease rotationEase = Ease.InOutQuad;
    public Particles fxMuzzle, fxCharge;
    public Sound acCharge, acBeam;

    public bool isClockwise;
    public WKBoxLaser[] lasers = [];
    public int laserCount;
    public float angleGap;
    public int rnd, maxRnd = 2;                   // how many more turns went one way than the other

    readonly List<int> cNumLaser = [];            // numbers that have not been drawn yet
    Tween twn;

    public void InitLasers()
    {
        if (lasers.Length < numLasers[1] && !MakeLasers())
            return;
        if (cNumLaser.Count == 0)
            cNumLaser.AddRange(Enumerable.Range(numLasers[0], numLasers[1] - numLasers[0] + 1));
        laserCount = cNumLaser.GetRandomElement();
        cNumLaser.Remove(laserCount);
        angleGap = 360f / laserCount;
        for (var i = 0; i < lasers.Length; i++)
        {
            lasers[i].Host.SetActive(i < laserCount);
            if (i >= laserCount)
                continue;
            lasers[i].Transform.LocalRotation = -i * angleGap;
            var across = lasers[i].line.Width = width.GetRandomWithin();
            lasers[i].box.Size = lasers[i].box.Size with { X = across * Core };
        }
        twn.Stop();
        rotateContainer.LocalRotation = 0;
    }

    /// <summary>Lines tell where the beams will burn.</summary>
    public void ShowPainter()
    {
        InitLasers();
        Show(isPainted: true, acCharge, fxCharge, fxMuzzle);
    }

    public void ShowBeam() => Show(isPainted: false, acBeam, fxMuzzle, fxCharge);

    public void Hide()
    {
        foreach (var laser in lasers)
            laser.Host.SetActive(false);
        fxMuzzle?.Stop();
        fxCharge?.Stop();
    }

    public void StartRotating()
    {
        var speed = anim != null ? anim.Speed : 1;
        if (speed == 0)
            return;
        rotateContainer ??= Transform;
        isClockwise = Rand.Range(0f, 1f) > 0.5f;
        rnd += isClockwise ? 1 : -1;
        if (Math.Abs(rnd) > maxRnd)
        {
            isClockwise = rnd < 0;
            rnd = isClockwise ? 1 : -1;
        }
        var turn = degrees.GetRandomWithin();
        twn = rotateContainer.SpinTo(isClockwise ? -turn : turn, Math.Abs(duration / speed)).Relative().With(rotationEase);
    }

    /// <summary>Whoever is hidden in the middle of it has no beams when he comes back.</summary>
    protected override void OnDisabled()
    {
        twn.Stop();
        Hide();
    }

    bool MakeLasers()
    {
        foreach (var laser in lasers)
            laser.Host.Destroy();
        lasers = [];
        if (prefabLaser == null)
            return false;
        rotateContainer ??= Transform;
        lasers = new WKBoxLaser[numLasers[1]];
        for (var i = 0; i < lasers.Length; i++)
            lasers[i] = prefabLaser.Make<WKBoxLaser>(parent: rotateContainer);
        return true;
    }

    void Show(bool isPainted, Sound sound, Particles on, Particles off)
    {
        foreach (var laser in lasers)
        {
            laser.painter.SetActive(isPainted);
            laser.line.Host.SetActive(!isPainted);
        }
        on?.Play();
        off?.Stop();
        if (sound != null)
            SoundManager.instance.PlaySoundFx(sound);
    }
}
