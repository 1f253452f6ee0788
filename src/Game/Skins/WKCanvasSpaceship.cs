namespace Torvane;

/// <summary>A player's ship with all that is his: its skin, its costume, and a super wing behind it.</summary>
public sealed class WKCanvasSpaceship : ShipStage
{
    const int GlitchShip = 10, GlitchWing = 29;
    const float GlitchTime = 0.5f;

    /// <summary>On a screen other things stand beside the ship.</summary>
    const float WingSize = 0.72f;

    /// <summary>By number, less one; each is made when it is first shown.</summary>
    public SuperWingController[] wings = new SuperWingController[SyncDataUtil.MAX_WING];

    public SuperWingController currentSuperWing;

    double nextGlitchTime;

    WKCanvasSpaceship() { }

    public WKCanvasSpaceship(float height) : base(height) { }

    /// <param name="wing">From 1; 0 is none.</param>
    public void SetWing(int wing, bool show)
    {
        if (currentSuperWing != null)
            currentSuperWing.Host.SetActive(false);
        var path = "Wings/Wing" + wing;
        if (wing < 1 || !Content.Exists(path))
            return;
        if (wings[wing - 1] == null)
        {
            var made = Content.Load(path).Build();
            made.Transform.LocalScale *= WingSize;
            wings[wing - 1] = made.Place(loader.Transform).Get<SuperWingController>();
        }
        currentSuperWing = wings[wing - 1];
        currentSuperWing.Host.SetActive(show);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        // One costume and its wing belong together.
        if (Time.Now < nextGlitchTime || currentSuperWing is not { Host.Active: true, wingIndex: GlitchWing } || Skin.shipIndex + 1 != GlitchShip || Skin.selectedCostume != (int)ShipCostume.EASTER25)
            return;
        nextGlitchTime = Time.Now + Rand.Range(2f, 5f);
        Run(Glitch());
    }

    IEnumerator<Wait> Glitch()
    {
        var (look, before) = (Skin.look, Skin.look.Glitch);
        look.Glitch = Torvane.Engine.Glitch.Full;
        yield return GlitchTime;
        look.Glitch = before;
    }
}
