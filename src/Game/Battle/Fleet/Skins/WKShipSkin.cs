namespace Torvane;

/// <summary>
/// One skin of one ship: all that is seen of it, in battle and on every screen that shows a ship. A template makes it, and the ship's
/// <see cref="WKShipSkinController"/> keeps it. Here are its parts and its life; the evolved look, the explosion and the variants have their own files.
/// </summary>
public partial class WKShipSkin : Component
{
    /// <summary>The skin that was shown last. It may belong to a menu.</summary>
    public static WKShipSkin instance;

    public WKShipSkinController ctrl;
    public int shipIndex, skinIndex;            // from 0
    public bool isUI, isProfile;                // on a menu, and there on a profile
    public bool canShine = true;                // the third evolve level may shine
    public bool idleOnly;
    public bool muted;
    public bool isMerged;                       // from two others, which fly into each other on menus

    /// <summary>Moves it. "Intro_2", "Evolve", "Evolve_Out" and "Outro" are played by name; a skin may lack any of them.</summary>
    public Animator anim;
    public List<Animator> anims = [];           // all that go along with it
    public WKSpaceshipAnimEvent animEvent;
    internal ShipLean lean;
    SkinMerge merge;

    /// <summary>What its own pictures are drawn with, so that all of it flashes and fades as one.</summary>
    public Look look = new();

    // What the controller ties to things of its scene, slot by slot.
    public List<WKAttachExistance> relink_AttachExistance = [];
    public List<WKAttachTransform> relink_AttachTransform = [];
    public List<SceneObject> laserContainers = [];

    public bool isLasersActivated = true;
    public Particles muzzle;
    public List<SceneObject> fxThrusters = [];
    public Particles[] fxMuzzleFlashes = [];
    public List<SceneObject> hideOnCloak = [], nonProfileObjs = [];
    public bool evadeMatSwapped;
    public float outroDelay = 0.5f;             // seconds from the start of "Outro" until the ship flies off
    public Action onEaster25Fire10;

    /// <summary>Its ship has fired a volley.</summary>
    public event Action fired;

    /// <summary>It flies in before a battle starts, and does not yet move by itself.</summary>
    static bool IsFlyingIn => GameManager.Instance is { countMove: <= ShipFlight.FlyingIn };

    public bool isPlayingIntro => anim != null && anim.Host.Active && anim.State == "Intro_2" && !anim.InTransition;

    protected override void OnWake()
    {
        if (instance == null && !isCostumeExtension)
            instance = this;
        if (anim != null && anims.Count == 0)
        {
            anims = [.. anim.Host.AllInChildren<Animator>(inactive: true).Where(static one => one.On)];
            if (animEvent == null)
                animEvent = InChildren<WKSpaceshipAnimEvent>(inactive: true);
        }
        if (isMerged)
            (merge = new(this)).Measure();
    }

    protected override void OnEnabled()
    {
        if (!isCostumeExtension)
            instance = this;
        SetParameters();
        if (SoundManager.instanceExists)
            SoundManager.Instance.PlaySoundUI(GAMESTATE.SOUND_SHIPSWITCH, dupDelay: 0.05f);
        if (GameManager.hasInstance && !IsFlyingIn && !isLasersActivated)
            ActivateLasers(true);
        if (!IsFlyingIn)
            foreach (var one in anims)
                one.On = true; // it may have been hidden before it held its first pose no more
        ShowEvolveGlow(ShineAtRest);
        foreach (var part in deactivateOnExplode)
            part?.SetActive(true);
        if (isForceAugmented)
            SetAugment(true, true);
        if (isProfile)
            foreach (var part in nonProfileObjs)
                part?.SetActive(false);
        SetSkinProps();
    }

    protected override void OnBegin()
    {
        if (Player.Instance != null && !evadeMatSwapped)
        {
            Player.Instance.SwapEvadeMats(Host);
            evadeMatSwapped = true;
        }
        SetParameters();
        if (muted)
            foreach (var source in Host.AllInChildren<AudioSource>(inactive: true))
                source.Volume = 0;
        if (!isUI && IsFlyingIn)
            Run(WaitForFlight());
        if (animEvent == null)
            return;
        animEvent.skin = this;
        animEvent.isUI = isUI;
    }

    protected override void OnFrame() => merge?.Step();

    protected override void OnDisabled()
    {
        Log.Info($"Ship skin disable: {shipIndex} {skinIndex}");
        EndRewind();
        if (!isUI)
            return;
        ActivateLasers(false);
        merge?.Stop();
    }

    protected override void OnDestroyed() => Log.Info($"Ship skin destroy: {shipIndex} {skinIndex}");

    public void OnFire()
    {
        fired?.Invoke();
        costumeExtension?.OnFire();
    }

    /// <summary>False where it has no way of its own to leave.</summary>
    public bool PlayOutro()
    {
        if (anim == null || !anim.HasState("Outro"))
            return false;
        anim.Play("Outro", 0);
        return true;
    }

    public void ActivateLasers(bool isOn)
    {
        isLasersActivated = isOn && !(isProfile && shipIndex == Ship10);
        foreach (var laser in laserContainers)
            laser?.SetActive(isLasersActivated);
    }

    /// <summary>A ship that is frozen does not move at all.</summary>
    public void SetSpeed(float spd)
    {
        if (anim != null)
            anim.Speed = spd;
        foreach (var one in anims)
            if (one != null)
                one.Speed = spd;
        if (animEvent is { evolveAnim: { } evolve })
            evolve.Speed = spd;
    }

    public void OnSetEvade(bool newVal, bool oldVal)
    {
        if (newVal == oldVal)
            return;
        foreach (var part in hideOnCloak)
            part?.SetActive(!newVal);
    }

    public void SetupGlitchEffect()
    {
        List<SpriteRenderer> sprites = [.. Host.AllInChildren<SpriteRenderer>(inactive: true)
            .Where(static sprite => sprite.Host.Tag != "Effect" && sprite.Get<SpriteGlowEffect>() == null && sprite.Look is not { Additive: > 0 })];
        Player.Instance?.InitGlitchManager();
        if (GlitchManager.instance is not { } manager)
            return;
        if (shipIndex == Ship13 && MiniShipManager.instance is { } wings)
            foreach (var blade in new[] { wings.blade13Left, wings.blade13Right })
                if (blade != null)
                    sprites.AddRange(blade.Host.AllInChildren<SpriteRenderer>(inactive: true));
        manager.AddSpriteRenderersToGlitchList(sprites);
        if (shipIndex == Ship10)
            manager.AddImagesToGlitchList(Host.AllInChildren<Image>(inactive: true).Where(static image => image.Host.Tag is not ("Effect" or "protect10")));
    }

    /// <summary>What one ship's skins set each time they are shown.</summary>
    protected virtual void SetSkinProps() { }

    void SetParameters()
    {
        if (anim == null)
            return;
        if (anim.HasParameter("IsUI"))
            anim.Set("IsUI", isUI);
        if (anim.HasParameter("IdleOnly"))
            anim.Set("IdleOnly", idleOnly);
    }

    /// <summary>It holds its first pose until the ship has flown in.</summary>
    IEnumerator<Wait> WaitForFlight()
    {
        ActivateLasers(false);
        yield return Time.Delta * 2;
        foreach (var one in anims)
            one.On = false;
        do
            yield return Time.Delta;
        while (IsFlyingIn);
        PlayIntro(false, 0, null);
    }
}
