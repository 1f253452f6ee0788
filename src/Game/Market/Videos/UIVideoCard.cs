using System.Globalization;

namespace Torvane;

/// <summary>
/// A "video": a short card with a picture and a tip, which the player has asked for. The reward comes when he closes it at its end; whoever leaves earlier gets
/// nothing, and is told so. Whom the game itself leads on to another screen gets it.
/// </summary>
public class UIVideoCard : SingletonPopup<UIVideoCard>
{
    const float Length = 5;

    static readonly string[] palettes = [null, "red-space", "green-space", "gold-space"];

    public ProgressBar progress;
    public MainButton btnDone;
    public SmallButton btnLeave;

    float left = Length;
    bool isGivenUp;
    Action whenSeen;

    public static void Show(Action whenSeen)
    {
        var ui = Instance;
        ui.whenSeen = whenSeen;
        ui.Open();
    }

    /// <summary>The player's own way out.</summary>
    public override void Hide()
    {
        isGivenUp = left > 0;
        base.Hide();
    }

    /// <summary>However it goes, and wherever the screen that asked for it has gone meanwhile.</summary>
    public override void OnHideFinish()
    {
        base.OnHideFinish();
        if (isGivenUp)
            ToastManager.Show(Text("txt_video_left_early"));
        else
            whenSeen();
    }

    protected override void OnFrame()
    {
        if (left <= 0 || !IsShowed)
            return;
        left -= Time.UnscaledDelta;
        progress.Jump(1 - left / Length);
        progress.text.Text = Math.Ceiling(Math.Max(0, left)).ToString(CultureInfo.InvariantCulture);
        if (left > 0)
            return;
        progress.Host.SetActive(false);
        btnLeave.Host.SetActive(false);
        btnDone.Host.SetActive(true);
        btnDone.Transform.PunchScale(0.15f, 0.4f, 4).Unscaled();
        SoundManager.instance.PlaySoundUI("Reward", isOneShot: true);
    }

    protected override Element Build()
    {
        var (picture, text) = LoadingController.AnyTip();
        return new Sheet("Video")
        {
            new PageBackground(palettes[Rand.Looks.Range(0, palettes.Length)]),
            new Rays(760, Ink.Cyan).At(0, 190),
            new HoloPad(380).At(0, 20),
            new Icon(picture, 210).At(0, 190).Breathing(0.04f),
            new Panel(640, 230) { new Label(text, 34, Ink.Ice, 560, 190, wrap: true) }.At(0, -210),
            new ProgressBar(560, text: "", height: 36).At(0, -420).Out(out progress),
            new SmallButton(Text("btn_leave_video"), Hide, 420, "dark").At(0, -510).Out(out btnLeave),
            new MainButton(Text("btn_claim"), Hide, 340).At(0, -440).Hidden().Out(out btnDone),
        };
    }
}
