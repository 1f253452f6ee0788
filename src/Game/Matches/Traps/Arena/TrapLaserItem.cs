namespace Torvane;

/// <summary>Two beams that close in on a strip of the field. Thin lines go there before them; between these the ship is safe.</summary>
public class TrapLaserItem : Component
{
    const int LyingType = 4;
    const float CloseTime = 1.4f, ActTime = 1.8f, LyingGap = 2;

    static readonly float[] gaps = [1.5f, 2, 6];  // of the standing types, 1 to 3, from the middle

    public SceneObject noti1, noti2, laser1, laser2;
    public int typeLaser;

    Vector2 savePos1, savePos2;

    protected override void OnWake()
    {
        savePos1 = laser1.Transform.Position;
        savePos2 = laser2.Transform.Position;
    }

    protected override void OnEnabled() => Run(Strike());

    protected override void OnDisabled()
    {
        laser1.Transform.Position = noti1.Transform.Position = savePos1;
        laser2.Transform.Position = noti2.Transform.Position = savePos2;
    }

    IEnumerator<Wait> Strike()
    {
        var middle = new Vector2(typeLaser == LyingType ? 0 : Rand.Range(-2f, 2), Rand.Range(-5f, -1));
        var aside = typeLaser == LyingType ? new Vector2(0, LyingGap) : new Vector2(gaps[typeLaser - 1], 0);
        for (var isReal = false; ; isReal = true)
        {
            var (first, second) = isReal ? (laser1, laser2) : (noti1, noti2);
            first.SetActive(true);
            second.SetActive(true);
            // The beams come slowly, at first and at last: who looked away has time to get between them, and sees where they will stop.
            var pace = isReal ? Ease.InOutSine : Ease.OutQuad;
            first.Transform.MoveTo(middle - aside, CloseTime).With(pace);
            second.Transform.MoveTo(middle + aside, CloseTime).With(pace);
            yield return ActTime;
            first.SetActive(false);
            second.SetActive(false);
            if (isReal)
                break;
        }
        Host.SetActive(false);
    }
}
