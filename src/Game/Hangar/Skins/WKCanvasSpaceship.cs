namespace Torvane;

/// <summary>A player's ship with all that is his: its skin, its costume, and a super wing behind it.</summary>
public sealed class WKCanvasSpaceship : ShipStage
{
    const int GlitchShip = 10, CelestialShip = 13;
    const float GlitchTime = 0.5f;

    readonly float wingSize;

    /// <summary>By number, less one; each is made when it is first shown.</summary>
    public SuperWingController[] wings = new SuperWingController[SyncDataUtil.MAX_WING];

    public SuperWingController currentSuperWing;

    public GlitchController glitcher;
    double nextGlitchTime;

    WKCanvasSpaceship() { }

    /// <param name="wingSize">Of its full size; most screens have other things beside the ship.</param>
    public WKCanvasSpaceship(float height, float wingSize = 0.72f) : base(height)
    {
        this.wingSize = wingSize;
        Host.Add(glitcher = new());
    }

    /// <summary>The wing of a blessing, which takes turns with the other.</summary>
    public CelestialBlessingWing boosterFxCelestialBlessing;

    /// <param name="wing">From 1; 0 is none.</param>
    /// <param name="celestialWings">Of another player: 0 has no blessing, 1 a plain one, 2 an augmented one. Below that it is as the player has it.</param>
    public void SetWing(int wing, bool show, int celestialWings = -1)
    {
        if (currentSuperWing != null)
            currentSuperWing.Host.SetActive(false);
        currentSuperWing = wing < 1 ? null : wings[wing - 1] ??= Load<SuperWingController>("Wings/Wing" + wing);
        currentSuperWing?.Host.SetActive(show);
        ShowBlessing(show && (celestialWings < 0 ? WearsCelestial && ItemManager.GetSupportUnlocked_CelestialBlessing() : celestialWings > 0),
            celestialWings - 1);
    }

    bool WearsCelestial => Skin is { shipIndex: CelestialShip - 1 } && Skin.selectedCostume == (int)ShipCostume.CELESTIAL;

    void ShowBlessing(bool isBlessed, int augment)
    {
        if (isBlessed)
            boosterFxCelestialBlessing ??= Load<CelestialBlessingWing>("Wings/WingCelestialBlessing");
        if (boosterFxCelestialBlessing == null)
            return;
        boosterFxCelestialBlessing.Host.SetActive(false);
        (boosterFxCelestialBlessing.normalWings, boosterFxCelestialBlessing.forceAugment) = (currentSuperWing, Math.Max(-1, augment));
        if (isBlessed)
        {
            boosterFxCelestialBlessing.Host.SetActive(true);
            boosterFxCelestialBlessing.SetInactive();
        }
        currentSuperWing?.PlayIntro();
    }

    T Load<T>(string path) where T : Component
    {
        if (!Content.Exists(path))
            return null;
        var made = Content.Load(path).Build();
        made.Transform.LocalScale *= wingSize;
        made.SetActive(false);
        return made.Place(loader.Transform).Get<T>();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        // One costume and its wing belong together.
        if (Time.Now < nextGlitchTime || currentSuperWing is not { Host.Active: true, wingIndex: SuperWings.Eggbit }
            || Skin.shipIndex + 1 != GlitchShip || Skin.selectedCostume != (int)ShipCostume.EASTER25)
            return;
        nextGlitchTime = Time.Now + Rand.Range(2f, 5f);
        glitcher.look = Skin.look;
        glitcher.TriggerGlitch(GlitchTime);
    }
}
