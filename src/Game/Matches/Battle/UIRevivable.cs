namespace Torvane;

/// <summary>Where a fallen ship of a team waits: as long as the mate can bring it back, a press asks him for it.</summary>
public sealed class UIRevivable : Component
{
    public Label txt;
    public SmallButton revivable;

    protected override void OnEnabled() => OnFrame();

    /// <summary>He may use his blessing up, or fall himself.</summary>
    protected override void OnFrame()
    {
        var canRevive = PvPGameManager.pvpInstance is { Mode.HasTeams: true, teammateCanRevive: true };
        txt.Host.SetActive(!canRevive);
        revivable.Host.SetActive(canRevive);
        Get<Image>().Tint = Color.White.Fade(canRevive ? 0 : 1); // the button has a frame of its own
    }
}
