namespace Torvane;

/// <summary>Keeps the attacks of the other players' ships away for a while.</summary>
public sealed class TrapCorruptAttack : Component
{
    public bool activate;
    public SceneObject shine;

    Routine time;

    public void Active()
    {
        if (GameManager.Instance is not { } battle || !battle.isPvP && !battle.survival)
            return;
        Halt(time);
        time = Run(Last());
    }

    IEnumerator<Wait> Last()
    {
        activate = true;
        shine.SetActive(true);
        yield return PvPGameFlowHandler.isChampionsLeague ? PvpConfig.instance.CorruptTimeChampion : PvpConfig.instance.CorruptTimeNormal;
        activate = false;
        shine.SetActive(false);
    }

    [Template("Traps/TrapCorruptAttack")]
    static SceneObject Build()
    {
        var trap = new TrapCorruptAttack { shine = ShipSign.Build("rivals/traps/halo", 2.2f, 60) };
        return new("TrapCorruptAttack") { trap, trap.shine };
    }
}

/// <summary>A sign that stays with the ship while it is shown.</summary>
sealed class ShipSign : Component
{
    public static SceneObject Build(string picture, float size, float spin, Vector2 beside = default) => new("Sign", active: false)
    {
        new ShipSign(),
        new SceneObject("Picture", at: beside) { new SpriteRenderer(picture) { Size = new(size), Order = 9 }, new WKSpin { speed = spin } },
    };

    protected override void OnEnabled() => OnFrame();

    protected override void OnFrame()
    {
        if (Player.Instance is { } ship)
            Transform.Position = ship.Transform.Position;
    }
}
