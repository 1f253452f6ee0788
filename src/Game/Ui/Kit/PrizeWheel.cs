namespace Torvane;

/// <summary>
/// A wheel of prizes. The first lies at the top, the others follow clockwise. It is told
/// where to stop, ticks past its pin, and comes to rest slowly; a press hurries it on.
/// </summary>
public sealed class PrizeWheel : Sheet
{
    const float SpinTime = 5, HurryTime = 0.6f, Turns = 6, Look = 0.8f, Blink = 0.5f, Chase = 0.1f;

    public Image disc, pin, lights, flash;
    public Icon[] icons = [];
    public Label[] amounts = [];

    readonly float step;
    Action whenStopped;
    Tween spin;
    float target, lastPast;
    bool isHurried;

    PrizeWheel() { }

    /// <param name="picture">Of ui/wheel; none is the one with so many sectors.</param>
    /// <param name="onHub">Stands on the hub in place of a star, and makes it larger.</param>
    public PrizeWheel(int sectors, float size, string palette = null, string picture = null, Picture onHub = null) : base("Wheel")
    {
        step = 360f / sectors;
        disc = new Image($"ui/wheel/{picture ?? $"{sectors}"}", size, size);
        if (picture == null)
            (icons, amounts) = (new Icon[sectors], new Label[sectors]);
        var (width, middle) = (size * Math.Min(0.15f, 1.6f / sectors), size * (sectors > 10 ? 0.305f : 0.285f));
        for (var i = 0; i < icons.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(step * i * MathF.PI / 180);
            disc.Add(new Sheet("Prize")
            {
                new Icon("gold", width).At(0, width * 0.17f).Out(out icons[i]),
                new Label("", width * 0.37f, width: width * 1.25f, height: width * 0.5f) { Outline = 2.5f }.At(0, -width * 0.54f).Out(out amounts[i]),
            }.Sized(width * 1.4f, width * 1.6f).At(sin * middle, cos * middle).Turned(-step * i));
        }
        flash = new Image("ui/wheel/wedge", size, size, Color.White.Fade(0))
        {
            Kind = ImageKind.Filled, Fill = FillKind.Radial360, FillOrigin = 2, Amount = 1f / sectors, Look = new() { Additive = 1 },
        };
        pin = new Image("ui/wheel/pin", size * 0.16f, size * 0.196f);
        pin.Rect.Pivot = pin.Picture.Pivot;
        Add(disc);
        Add(flash.Turned(step / 2));
        Add(new Image("ui/wheel/rim", size, size, palette: palette));
        Add(new Image("ui/wheel/lights", size, size, palette: palette).Out(out lights));
        var hub = size * (onHub == null ? 0.26f : 0.42f);
        Add(new Image("ui/wheel/hub", hub, hub)
        {
            onHub == null ? new Icon("star", size * 0.11f) : new Image(onHub, hub * 0.8f, hub * 0.8f) { KeepAspect = true },
        });
        Add(pin.At(0, size / 2));
        this.Sized(size, size);
    }

    public bool IsTurning => whenStopped != null;

    /// <summary>How fast the lights run.</summary>
    public bool IsLively { get; set; }

    public void Fill(IReadOnlyList<(Picture Icon, string Amount)> prizes)
    {
        for (var i = 0; i < icons.Length; i++)
            (icons[i].Picture, amounts[i].Text) = prizes[i];
    }

    /// <summary>Somewhere on a sector, but never quite on its border.</summary>
    public static float PlaceOf(int sector, int sectors) => (sector + Rand.Looks.Range(-0.36f, 0.36f)) * 360 / sectors;

    /// <param name="degrees">See <see cref="PlaceOf"/>.</param>
    /// <param name="whenStopped">Once the player has seen what lies under the pin.</param>
    public void Turn(float degrees, Action whenStopped)
    {
        (this.whenStopped, isHurried) = (whenStopped, false);
        disc.Transform.LocalRotation = (disc.Transform.LocalRotation % 360 + 360) % 360;
        target = degrees - 360 * Turns;
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_SPIN);
        spin = disc.Transform.SpinTo(target, SpinTime).With(Ease.OutQuart).Unscaled().Then(Stop);
    }

    /// <summary>For who does not want to wait.</summary>
    public void Hurry()
    {
        if (!IsTurning || !spin.Running || isHurried)
            return;
        isHurried = true;
        spin.Stop();
        spin = disc.Transform.SpinTo(target, HurryTime).With(Ease.OutCubic).Unscaled().Then(Stop);
    }

    protected override void OnFrame()
    {
        if (Input.PointerDown || Input.Down(Key.Enter))
            Hurry();
        lights.Transform.LocalRotation = (int)(Time.Real / (IsTurning || IsLively ? Chase : Blink)) % 2 * 15;
        // Each border between two sectors pushes the pin aside.
        var past = (disc.Transform.LocalRotation % step + step * 1.5f) % step / step;
        if (spin.Running && past > lastPast)
            SoundManager.instance.PlaySoundUI("Wheel Tick", isOneShot: true, dupDelay: 0.04f);
        lastPast = past;
        pin.Transform.LocalRotation = spin.Running ? -26 * MathF.Pow(past, 4) : 0;
    }

    void Stop()
    {
        SoundManager.instance.StopSoundUI();
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_DAILYTASK_SUCCESS);
        var won = icons.Length == 0 ? null : icons[((int)MathF.Round(target / step) % icons.Length + icons.Length) % icons.Length];
        won?.Transform.PunchScale(0.5f, Look, 5).Unscaled();
        flash.Host.SetActive(won != null);
        flash.Tint = Color.White.Fade(0);
        flash.FadeTo(0.55f, Look / 6).BackAndForth(6).Unscaled();
        Tweens.Wait(this, Look).Unscaled().Then(() =>
        {
            var next = whenStopped;
            whenStopped = null;
            next();
        });
    }
}
