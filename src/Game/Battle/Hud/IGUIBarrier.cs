/*
 * Receives the wave's damage through ShowDamage and the barrier's points through ShowShield, and
 * turns both into texts, segments and bars. Either call reveals the gauge through Show, but only
 * once ShowShield has brought a maximum above zero. The barrier's version and the fixed damage
 * setting choose which bars move. The comparing bars share one scale, the largest wave damage, so
 * their lengths can be read against each other; the shorter one is put in front and made thin.
 */
namespace Torvane;

/// <summary>
/// The gauge of the ship's barrier: what is left of it beside what the present wave's bullets take, in ten segments each, so that the player
/// sees whether it will hold. Segments fill from the last one.
/// </summary>
public partial class IGUIBarrier : Component
{
    const int Cloaks = 5, HoldsAfterHit = 4, ShowsSeconds = 2; // versions of the barrier
    /// <summary>
    /// Behind is the thickness left to the front bar, so that the longer one behind it stays
    /// visible above or below.
    /// </summary>
    const float Behind = 0.35f, ShieldTime = 0.2f, FlashTime = 0.3f;

    public WKAttachTransform attachT;
    public WKProgressBar progShieldFull, progShield, progDamage, prog;
    public Image progShieldSub, progDamageSub, bg, imgArrow;
    public Color bgColorSafe = Color.Hex("#0E3B4F").Fade(0.75f), bgColorDanger = Color.Hex("#5A1030").Fade(0.75f);
    public CanvasGroup cgSign;
    public SceneObject signDanger, signSafe, container;
    public Picture thinBarSprite;
    public Color disabledBarColor = new(1, 0, 0), enabledBarColor = new(0.5f, 0.5f, 0.5f);
    public CanvasGroup[] cgBars = [];
    public Image[] bgBars = [], shieldBars = [], damageBars = [];
    public Label txtDamage, txtShield, txtStats;
    public float realDamage, realShield, realMaxShield;
    public Particles fxSuper;
    public Color oriShieldBarColor;
    public float barShowYOffset = 10, barShowYDur = 0.15f, barShowYInterval = 0.025f;

    float? signY, barY; // where they rest, read when they first move
    bool playedAnimThisFrame;

    /// <summary>
    /// With fixed damage, CompareWithDamage sets the damage bar as the rest beside the full shield;
    /// cloaks show no damage at all.
    /// </summary>
    static bool IsFixed => BattleGearConfig.instance.barrStDmg && Version != Cloaks;

    static int Version => UpdateProfileBehaviour.config.barrVer;

    /// <summary>
    /// In this version the gauge freezes once the barrier took a hit: ShowDamage and ShowShield
    /// return before they change anything.
    /// </summary>
    static bool IsSettled => Version == HoldsAfterHit && Player.Instance != null && Player.Instance.barrierTookHit;

    static float ShipBarrier => Player.Instance != null ? Player.Instance.barrierHp : 0;

    protected override void OnWake()
    {
        // The resting colour has to be read before the first flash, which turns the bar white and
        // then returns to this colour.
        oriShieldBarColor = progShieldSub.Tint;
        progShieldFull.Host.SetActive(IsFixed);
        // Only what this version of the barrier moves.
        progShield.Host.SetActive(Version == HoldsAfterHit);
        progDamage.Host.SetActive(Version != Cloaks);
        prog.Host.SetActive(Version != HoldsAfterHit);
        for (var i = 0; i < bgBars.Length; i++)
        {
            shieldBars[i].Transform.SetParent(bgBars[i].Transform);
            damageBars[i].Transform.SetParent(bgBars[i].Transform);
        }
        Hide();
    }

    /// <summary>
    /// The flag lasts for one frame, so the slide can play again in the next.
    /// </summary>
    protected override void OnLateFrame() => playedAnimThisFrame = false;

    public void Hide() => container.SetActive(false);

    public void Show()
    {
        // An active container returns here too, so the repeated calls from ShowDamage and
        // ShowShield don't restart the slide.
        if (UpdateProfileBehaviour.config.disBarr2 || container.ActiveSelf || realMaxShield <= 0)
            return;
        container.SetActive(true);
        PlayShowAnim();
    }

    /// <param name="damage">In tenths of the whole barrier.</param>
    /// <param name="realDmg">What a hit of this wave takes.</param>
    public void ShowDamage(int damage, float realDmg)
    {
        if (Version == Cloaks || IsSettled)
            return;
        realDamage = realDmg;
        SetText();
        Show();
        // Fixed damage leaves segments and bar alone here; only the texts and the background
        // follow the wave.
        if (BattleGearConfig.instance.barrStDmg)
            return;
        ShowFromLast(damageBars, damage);
        progDamage.progress = Share(realDamage);
        // If the barrier holds, the damage bar is the shorter one and goes in front, thin. With
        // 150 points against 100 of damage and a largest wave of 200, the bars reach 0.75 and 0.5.
        // Otherwise it takes its full thickness and CompareWithDamage brings the shield forward.
        var holds = GameManager.Instance.waveDamage <= ShipBarrier;
        if (holds)
            BringForward(progDamage);
        progDamageSub.Amount = holds ? Behind : 1;
    }

    /// <param name="currentHp">In tenths of the whole barrier, like <paramref name="maxHp"/>.</param>
    /// <param name="maxHp">What it can hold at present.</param>
    /// <param name="realHp">In points, like <paramref name="realMaxHp"/>.</param>
    public void ShowShield(int currentHp, int maxHp, float realHp, float realMaxHp)
    {
        if (IsSettled)
            return;
        // Has to be compared before the next line overwrites the old value.
        var hasGrown = realHp > realShield;
        (realShield, realMaxShield) = (realHp, realMaxHp);
        SetText();
        Show();
        ShowFromLast(shieldBars, currentHp);
        // Columns beyond what the barrier can hold at present turn red, from the first one: with
        // ten columns and a maxHp of 7, columns 0 to 2 are red.
        for (var i = 0; i < bgBars.Length; i++)
            bgBars[i].Tint = i < bgBars.Length - maxHp ? disabledBarColor : enabledBarColor;
        if (Version == HoldsAfterHit)
            CompareWithDamage(realHp);
        else
            prog.TweenProgress(realMaxHp > 0 ? realHp / realMaxHp : 0, ShieldTime);
        if (hasGrown)
            PlayShieldBarFlash();
    }

    /// <summary>Will the barrier take the next hit?</summary>
    public void ShowSign(bool safe)
    {
        signSafe.SetActive(safe);
        signDanger.SetActive(!safe);
    }

    public void PlayShieldBarFlash()
    {
        // A flash still running would fight with the new one over the tint.
        Tweens.Stop(progShieldSub);
        progShieldSub.Tint = Color.White;
        progShieldSub.ColorTo(oriShieldBarColor, FlashTime).With(Ease.InQuad);
    }

    public void SetText()
    {
        // With 40 of 100 points and a rate of 20 a second, 3 seconds are left; at zero the text is
        // SAFE.
        txtStats.Text = Version == ShowsSeconds
            ? SecondsToFull is > 0 and var left ? Number(left) + "s" : "SAFE"
            : $"<color=#FF7000>{Number(realDamage)}</color> / <color=#00FF49>{Number(realShield)}</color>";
        txtDamage.Text = Number(realDamage);
        txtShield.Text = $"{Number(realShield)}<size=7> </size>/<size=7> </size><color=#cccccc>{Number(realMaxShield)}</color>";
        // Damage equal to the shield still counts as safe.
        bg.Tint = realDamage <= realShield ? bgColorSafe : bgColorDanger;
    }

    /// <summary>The sign and the columns slide up into their places, the last column first.</summary>
    public void PlayShowAnim()
    {
        if (playedAnimThisFrame)
            return;
        playedAnimThisFrame = true;
        var sign = cgSign.Transform;
        // The resting height is read only once, because a later reading could catch the sign in
        // the middle of a slide and let it sink a little each time.
        signY ??= sign.LocalPosition.Y;
        SlideIn(cgSign, sign, signY.Value, 0);
        if (bgBars.Length > 0)
            barY ??= bgBars[0].Transform.LocalPosition.Y;
        // Of ten columns the last starts after 0.025 s and the first after 0.25 s, so the whole
        // slide ends at 0.4 s.
        for (var i = bgBars.Length - 1; i >= 0; i--)
            SlideIn(cgBars[i], bgBars[i].Transform, barY.Value, barShowYInterval * (bgBars.Length - i));
    }

    static float SecondsToFull
    {
        get
        {
            var ship = Player.Instance;
            var rate = ship != null ? BattleGearManager.GetBarrierRegenRate(ship.barrierLevel) : 0;
            // No ship or no regeneration gives 0, which also avoids a division by zero.
            return rate > 0 ? (ship.barrierMaxHp - ship.barrierHp) / rate : 0;
        }
    }

    /// <summary>
    /// A part of the largest wave damage, not of the barrier, and 0 while no such damage is known.
    /// </summary>
    static float Share(float points) => GameManager.Instance.maxWaveDamage is > 0 and var most ? points / most : 0;

    static string Number(float value) => Decimal(value, "0.0");

    /// <summary>
    /// The last sibling is drawn over the others.
    /// </summary>
    static void BringForward(WKProgressBar bar) => bar.Transform.SiblingIndex = bar.Transform.Parent.Count - 1;

    /// <summary>
    /// With ten segments and a count of 3, segments 7 to 9 are lit. Zero or less lights none, and
    /// more than ten lights them all.
    /// </summary>
    static void ShowFromLast(Image[] segments, int count)
    {
        for (var i = 0; i < segments.Length; i++)
            segments[i].Host.SetActive(i >= segments.Length - count);
    }

    void CompareWithDamage(float hp)
    {
        if (!GameManager.hasInstance)
            return; // in the gallery nothing hits it
        progShield.progress = Share(hp);
        var isFixed = BattleGearConfig.instance.barrStDmg;
        // The opposite of the test in ShowDamage, so for the same values only one of the two bars
        // is the thin front one.
        var isShort = !isFixed && ShipBarrier < GameManager.Instance.waveDamage;
        if (isShort)
            BringForward(progShield);
        progShieldSub.Amount = isShort ? Behind : 1;
        // Without a largest wave damage the full shield's share would be 0 and the damage would
        // fill the whole bar.
        if (!isFixed || GameManager.Instance.maxWaveDamage <= 0)
            return;
        progShieldFull.progress = Share(Player.Instance.barrierMaxHp);
        // The two meet without a gap, since the damage grows from the right: a full barrier of 60
        // against 200 gives 0.3 and 0.7.
        progDamage.progress = 1 - progShieldFull.progress;
    }

    void SlideIn(CanvasGroup look, Transform place, float y, float delay)
    {
        Tweens.Stop(look);
        Tweens.Stop(place);
        // Hidden at once and not when the delay ends, or a waiting column would be seen before its
        // turn.
        look.Alpha = 0;
        look.FadeTo(1, barShowYDur * 0.5f).Delay(delay);
        place.LocalPosition = place.LocalPosition with { Y = y - barShowYOffset };
        place.LocalMoveYTo(y, barShowYDur).Delay(delay);
    }
}
