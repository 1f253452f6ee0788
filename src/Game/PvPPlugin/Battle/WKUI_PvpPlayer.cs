namespace Torvane;

/// <summary>What lies on a player's panel: his wing while it attacks, how immune he is, and whether something has just hit him.</summary>
public sealed class WKUI_PvpPlayer : Component
{
    const float Seen = 1.2f;

    public Image imgSuper, flash;
    public ProgressBar progImmune, progBreak, progSkillCd;
    public Label called;

    /// <param name="last">The end of the last break that was shown.</param>
    public void Show(PvPPlayerData data, ref float last, double now)
    {
        progImmune.Value = data.protectProgress / 100f;
        if (data.protectAvailTime <= last)
            return;
        last = data.protectAvailTime;
        progImmune.Jump(0);
        progBreak.Host.SetActive(true);
        Tweens.Drive(progBreak, 1, 0, Math.Max(0.1f, last - (float)now), progBreak.Jump).With(Ease.Linear).Unscaled().Then(() => progBreak.Host.SetActive(false));
    }

    /// <summary>The panel lights up, and says why.</summary>
    public void Flash(string text, Color ink)
    {
        flash.Tint = ink;
        flash.FadeTo(0, Seen).From(0.7f);
        if (text == null)
            return;
        (called.Text, called.Tint) = (text, ink);
        called.FadeTo(0, Seen).From(1).With(Ease.InCubic);
        called.Transform.PunchScale(0.4f, 0.4f, 4);
    }
}
