namespace Torvane;

/// <summary>
/// What lies on a player's panel: his wing while it attacks, how immune he is, when his ship strikes again, and whether something has just hit him.
/// </summary>
public sealed class WKUI_PvpPlayer : Component
{
    const float Seen = 1.2f;

    public Image imgSuper, flash;
    public ProgressBar progImmune, progBreak, progSkillCd;
    public Label called, txtNetwork;

    /// <summary>What has just happened to him.</summary>
    public Icon sign;

    /// <summary>The line's quality, for who wants to see it.</summary>
    public Icon imgNetwork;

    public static bool ShowsNetwork => WKEncryptedData.GetBool("ShowPing");

    /// <param name="last">The end of the last break that was shown.</param>
    public void Show(PvPPlayerData data, ref float last, double now)
    {
        const double Old = 10, Slow = 3;
        var age = Math.Abs(data.photonTime - now);
        ShowNetwork(age > Old ? "?" : $"{age * 100:0}", age > Old ? Ink.Gold : age < Slow ? Ink.Green : Ink.Danger);
        progImmune.Value = data.protectProgress / 100f;
        if (data.protectAvailTime <= last)
            return;
        last = data.protectAvailTime;
        progImmune.Jump(0);
        progBreak.Host.SetActive(true);
        Tweens.Stop(this);
        Tweens.Drive(this, 1, 0, Math.Max(0.1f, last - (float)now), progBreak.Jump).With(Ease.Linear).Unscaled()
            .Then(() => progBreak.Host.SetActive(false));
    }

    public void ShowNetwork(string text, Color ink) => (txtNetwork.Text, txtNetwork.Tint, imgNetwork.Tint) = (text, ink, ink);

    /// <param name="left">Until his ship attacks again, from 1 to 0.</param>
    public void ShowSkill(float left)
    {
        progSkillCd.Host.SetActive(left > 0);
        if (left > 0)
            progSkillCd.Jump(left);
    }

    /// <summary>The panel lights up, and says why.</summary>
    public void Flash(string icon, string text, Color ink)
    {
        flash.Tint = ink;
        flash.FadeTo(0, Seen).From(0.7f);
        sign.Set(icon);
        sign.Tint = ink;
        sign.FadeTo(0, Seen).From(1).With(Ease.InCubic);
        sign.Transform.PunchScale(0.6f, 0.4f, 4);
        if (text == null)
            return;
        (called.Text, called.Tint) = (text, ink);
        called.FadeTo(0, Seen).From(1).With(Ease.InCubic);
        called.Transform.PunchScale(0.4f, 0.4f, 4);
    }

    protected override void OnBegin() => imgNetwork.Host.SetActive(ShowsNetwork);
}
