/*
 * Burns one or two beams for two seconds after a second of aiming. Fire switches them through
 * Show, and Tune gives them damage and width. The delay counts from the start of a firing, so
 * aiming and burning are part of it.
 */
namespace Torvane;

/// <summary>Drone 4: a beam for two seconds, at the end of its evolution two.</summary>
public sealed class Hornet : MiniShipController
{
    const float Aims = 1, Burns = 2, Spread = 5.7f;

    static readonly float[] damages = [10.9f, 12.8f, 14.6f, 16.5f, 18.4f, 20.2f, 22.1f, 24, 25.8f, 27.7f, 29.6f];

    public LineLaser[] beams = [];

    bool hasFired;

    protected override float[] Damages => damages;

    protected override void OnEnabled()
    {
        // Must come before the base call, which reaches Tune, where this flag picks the delay.
        hasFired = false;
        base.OnEnabled();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        // A firing that was cut short may have left the beams on.
        Show(false);
    }

    protected override void Tune(int power)
    {
        const float TicksASecond = 5, Share = 1 / 3f;
        shootDelay = hasFired ? 5 - power / 10f : 1;
        foreach (var beam in beams)
            (beam.damagePerSecond, beam.width) = (damage * Share * TicksASecond, 0.2f + 0.03f * power);
    }

    protected override IEnumerator<Wait> Fire()
    {
        if (!hasFired)
        {
            hasFired = true;
            // Runs Tune again to replace the first delay of 1 second by the usual one: 4 at power
            // 10, times 0.7 at evolve level 3, gives 2.8.
            CheckState();
        }
        yield return Aims;
        if (GameManager.IsWon)
            yield break;
        Play("Hornet");
        Show(true);
        for (var left = Burns; left > Time.Delta / 2 && !GameManager.IsWon; left -= Time.Delta) // to the nearest frame
            yield return Wait.Frame;
        Show(false);
    }

    void Show(bool isOn)
    {
        for (var i = 0; i < beams.Length; i++)
        {
            beams[i].Transform.LocalRotation = IsSupreme ? (i == 0 ? Spread : -Spread) : 0;
            beams[i].Host.SetActive(isOn && (i == 0 || IsSupreme));
        }
    }
}
